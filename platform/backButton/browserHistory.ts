import '../links/initialLink'; // must have left the address before the history below copies it

/**
 * The browser's own back leads to the entry below in its history. So that this is not the page before the app, the app
 * lays spare entries of its own on top of each other, all with the same address: a step down is a press of the back key.
 *
 * Browsers pass over entries that a page adds by itself. Each press of the customer, on the screen or a key, therefore
 * brings one, and so each screen has one to go back.
 */
const MOST_SPARE = 10;

/** Each entry remembers how many of the app's lie below it. */
const readDepth = () => (globalThis.history?.state as { below?: number } | null)?.below ?? 0;

/** Of the entry that we know to be open. */
let depth = readDepth();
/** The entries above the open one are still there, until a new one takes their place. */
let hasSteppedBack = false;

function addEntry() {
  depth += 1;
  hasSteppedBack = false;
  globalThis.history?.pushState?.({ below: depth }, '');
}

/** Web pages that were visited in the app leave entries, too, where going back would do nothing. */
export const coverVisitedPages = () => {
  if (!hasSteppedBack) addEntry();
};

/** When nothing takes a step back, the browser goes on to the page before the app, if there is one. */
export function onStepBack(take: () => boolean) {
  if (depth === 0) addEntry();

  globalThis.addEventListener?.('popstate', () => {
    const last = depth;
    depth = readDepth();
    if (depth >= last) return;
    hasSteppedBack = true;
    if (!take()) history.go(-depth - 1);
    else if (depth === 0) addEntry();
  });

  const onPress = () => {
    if (hasSteppedBack || depth < MOST_SPARE) addEntry();
  };
  for (const event of ['click', 'keydown']) globalThis.addEventListener?.(event, onPress, true);
}
