/** A name from outside must not lead out of the folder that the file is meant for. */
export const safeFileName = (name: string) =>
  name.replace(/[/\\\u0000-\u001f]/g, '_').replace(/^\.+/, '_') || 'file';
