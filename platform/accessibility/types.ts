export interface AnnounceOptions {
  /** Waits for what is being read out. */
  queue?: boolean;
}

export interface ScreenReader {
  isScreenReaderEnabled: boolean;
}
