/** What the app draws, in place of one of the phone's views. */
export interface View {
  tag: number;
  kind: string;
  properties: Record<string, unknown>;
  /** By this the renderer knows where an event belongs. */
  target: unknown;
  children: View[];
}

export interface Line {
  width: number;
  height: number;
}

/** A view, and where it lies in its parent. */
export interface Box {
  view: View;
  left: number;
  top: number;
  width: number;
  height: number;
  children: Box[];
  /** Of a text. */
  lines?: Line[];
  /** Words that are too long for a line. */
  parted?: string[];
}
