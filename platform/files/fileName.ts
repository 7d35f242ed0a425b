/** A name from outside must not lead out of the folder that the file is meant for, percent-encoded or not. */
export const safeFileName = (name: string) =>
  name.replace(/[/\\\u0000-\u001f]|%2f|%5c/gi, '_').replace(/^(\.|%2e)+/i, '_') || 'file';
