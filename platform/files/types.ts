export interface DownloadedFile {
  /** Where the file lies on the device; empty when it was refused. */
  uri: string;
  status: number;
  headers: Record<string, string>;
}
