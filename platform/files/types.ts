export interface DownloadedFile {
  /** Where the file lies on the device. */
  uri: string;
  status: number;
  headers: Record<string, string>;
}
