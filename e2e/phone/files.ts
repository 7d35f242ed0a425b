/** The phone's own files, each under its address. A folder is there from its creation to its end. */
export const createFiles = (disk: Map<string, string>) =>
  class {
    constructor(readonly uri: string) {}
    validatePath() {}
    get exists() {
      return disk.has(this.uri);
    }
    get size() {
      return disk.get(this.uri)?.length ?? null;
    }
    get contentUri() {
      return this.uri.replace('file:', 'content:');
    }
    create() {
      disk.set(this.uri, '');
    }
    write(content: string | Uint8Array, { append = false } = {}) {
      disk.set(this.uri, (append ? (disk.get(this.uri) ?? '') : '') + Buffer.from(content).toString());
    }
    delete() {
      for (const address of disk.keys()) if (address.startsWith(this.uri)) disk.delete(address);
    }
  };
