/** A one-page PDF with a few lines of plain Latin text: enough for a phone or browser to open. */
export function pdf(lines: string[]) {
  // Whatever is not printable ASCII turns into "?", so one character is one byte and the string
  // lengths used below are true byte counts. Backslashes and brackets are escaped because brackets
  // delimit a PDF string.
  const plain = lines.map((line) => line.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&'));
  // Text starts at 60, 780 on a page 842 high, and each T* moves down by the 20 that TL sets.
  const content = `BT /F1 14 Tf 20 TL 60 780 Td ${plain.map((line) => `(${line}) Tj T*`).join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, i) => {
    // Must be taken before the object is appended. The first object starts at 9, the length of the
    // header with its line break.
    const offset = file.length;
    file += `${i + 1} 0 obj\n${object}\nendobj\n`;
    // An xref entry has to be exactly 20 bytes, which is why the space before the line break
    // matters.
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  // Counts six entries for five objects, as the table begins with the free entry 0.
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  // `file` does not contain the table yet, so its length is the position where "xref" starts.
  return `${file}${table}trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

export const pdfAnswer = (name: string, lines: string[]) =>
  new Response(pdf(lines), {
    headers: { 'content-type': 'application/pdf', 'content-disposition': `attachment; filename="${name}"` },
  });
