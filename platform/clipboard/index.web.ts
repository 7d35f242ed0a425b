export async function copyText(text: string): Promise<void> {
  // The clipboard is missing on plain HTTP; the old way still works there.
  if (globalThis.navigator?.clipboard) return navigator.clipboard.writeText(text);
  const field = Object.assign(document.createElement('textarea'), { value: text });
  document.body.append(field);
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  if (!copied) throw new Error('The clipboard refused the text');
}
