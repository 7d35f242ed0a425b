/** Where the built pages are served. */
export interface Pages {
  app: string;
  /** pages/blank.tsx */
  blank: string;
  /** pages/parts.tsx */
  parts: string;
}
