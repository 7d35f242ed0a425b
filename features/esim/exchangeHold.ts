import { guardPage } from '@/platform/backButton';
import { holdScreen } from '@/shell/navigation';

let release: (() => void) | undefined;

/** The old card is dying and the new one can be had only here: until it is handed over, no link leads the customer away. */
export function holdExchange() {
  const before = release;
  release = holdScreen(guardPage);
  before?.();
}

export function endExchangeHold() {
  release?.();
  release = undefined;
}
