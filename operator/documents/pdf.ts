/*
 * Turns a drawing function into a downloadable A4 PDF. pdfAnswer prepares the sheet and its
 * heading, lets the caller draw, then closes the sheet and waits for its bytes. Callers place text
 * through the sheet's own y position, which rows reads and moves on.
 */
import { resolve } from 'node:path';

import type PDFKit from 'pdfkit';

export type Sheet = InstanceType<typeof PDFKit>;

export const margin = 56;
export const green = '#0b5c43';

/**
 * Resolved against the working directory, so the process has to start where the assets folder is.
 */
const typeface = (weight: string) => resolve(`assets/fonts/qenta/otf/Qenta_Text-${weight}.otf`);

/** A sheet of paper in the app's typeface, as a file to keep. */
export async function pdfAnswer(name: string, title: string, draw: (sheet: Sheet) => void) {
  // Loaded on the first request for a PDF; the import at the top brings in just the types.
  const { default: Document } = await import('pdfkit');
  const sheet = new Document({ size: 'A4', margin, info: { Title: title, Author: 'Zorvo' }, lang: 'pl-PL' });
  const parts: Buffer[] = [];
  // The listeners have to be in place before end() is called, or the closing event would be missed
  // and the wait would not finish.
  const written = new Promise<Buffer>((done, failed) => {
    sheet.on('data', (part: Buffer) => parts.push(part));
    sheet.on('end', () => done(Buffer.concat(parts)));
    sheet.on('error', failed);
  });
  sheet.registerFont('regular', typeface('Regular')).registerFont('bold', typeface('Bold'));
  sheet.font('bold').fontSize(22).fillColor(green).text('Zorvo', margin, margin).fillColor('black');
  draw(sheet);
  sheet.end();
  return new Response(new Uint8Array(await written), {
    headers: { 'content-type': 'application/pdf', 'content-disposition': `attachment; filename="${name}"` },
  });
}

/** Rows of a label and its value, which ends at the right or stands beside the label. */
export function rows(
  sheet: Sheet,
  lines: [string, string][],
  { x = margin, width = 483, align = 'left' } = {},
) {
  for (const [label, value] of lines) {
    // Writing the label moves sheet.y, so the row's top is kept for the value. The next row starts
    // 6 below the taller of the two: ends at 140 and 154 give 160.
    const { y } = sheet;
    sheet.font('regular').text(label, x, y, { width: width / 2 });
    const bottom = sheet.y;
    sheet
      .font('bold')
      .text(value, x + width / 2, y, { width: width / 2, align: align === 'right' ? 'right' : 'left' });
    sheet.y = Math.max(bottom, sheet.y) + 6;
  }
}
