import type { ReactNode } from 'react';

export interface WebPageProps {
  url: string;
  /** What the page is, for a screen reader. */
  title: string;
  /** Every address that the page reaches; the same one may be told several times. */
  onNavigate?: (url: string) => void;
  onLoadEnd?: () => void;
  /** Stands in the place of a page that cannot be loaded; it can be asked for again. */
  renderFailure: (retry: () => void) => ReactNode;
  /** What the system shows while it saves a file. */
  downloadNotice: string;
  /** What an older system shows when the customer does not let it save files. */
  refusalNotice: string;
  onMessage?: (data: string) => void;
  /** Runs in the page each time it has loaded. */
  script?: string;
}
