/*
 * Walks through a chain of screens on a narrow display with letters of twice the size, and
 * measures the words that are in sight on each. Every step of the chain pairs a press with a text
 * by which the new screen is known; the journey waits for that text and then searches the page
 * until no fault is left. The order of the steps matters, as each button has to be on the screen
 * that the step before it led to.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './journey';

test.use({ device: { fontScale: 2 }, viewport: { width: 360, height: 800 } });

/** Words that are cut off, parted without need, or drawn over each other. */
function findFaults() {
  // The function runs inside the page, where evaluate sends it as source text, so it can use the
  // browser's globals but nothing else from this module.
  const faults: string[] = [];
  const words: { word: string; box: DOMRect }[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const parent = text.parentElement!;
    if (parent.closest('[inert], script, style, noscript, iframe')) continue;
    if (!parent.checkVisibility({ visibilityProperty: true, opacityProperty: true })) continue;
    // Slashes and soft hyphens belong to a word, so RAT/2026/0101 is measured in one piece.
    for (const { 0: word, index } of text.data.matchAll(/[\p{L}\d/\u00ad]+/gu)) {
      const range = document.createRange();
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      // A range has a rectangle for each line that it touches, so whatever lands in "more" shows
      // that the word was broken.
      const [box, ...more] = range.getClientRects();
      if (!box || box.width < 2) continue;
      const x = box.x + box.width / 2;
      const y = box.y + box.height / 2;
      // Gives null for a point outside the window, which leaves out words that are scrolled away.
      const top = document.elementFromPoint(x, y);
      // Out of sight, or under something that is meant to cover it.
      if (!top || !(parent.contains(top) || top.contains(parent))) continue;
      // It may end a line between two syllables.
      if (more.length > 0 && !word.includes('\u00ad')) faults.push(`parted: ${word}`);
      // The middle of the word is in the window by now, so this finds words that stick out at a
      // side: one from -10 to 50 has its middle at 20 and is reported.
      if (box.left < 0 || box.right > innerWidth) faults.push(`cut off: ${word}`);
      for (const other of words) {
        // Negative where the two boxes do not meet. With a word 40 pixels high, a shared height of
        // 15 is let pass and one of 25 is a fault.
        const width = Math.min(other.box.right, box.right) - Math.max(other.box.left, box.left);
        const height = Math.min(other.box.bottom, box.bottom) - Math.max(other.box.top, box.top);
        // Lines of large letters touch.
        if (width > 2 && height > box.height / 2) faults.push(`one over the other: ${other.word}, ${word}`);
      }
      words.push({ word, box });
    }
  }
  return faults;
}

/**
 * Returns the press instead of doing it, so that the way below can be written as a table.
 */
const button = (name: string | RegExp) => (page: Page) => page.getByRole('button', { name }).first().click();
const tab = (name: RegExp) => (page: Page) => page.getByRole('tab', { name }).click();
const back = button('Wstecz');

/** A way through the screens that put most side by side. */
const way: [go: (page: Page) => Promise<void>, sign: string | RegExp][] = [
  [button('600 100 103'), 'Internet'],
  [button('Płatności'), 'Stan konta'],
  [button('Historia płatności'), 'Pakiet'],
  [button('Historia doładowań'), 'Typ doładowania'],
  [back, 'Transakcje'],
  [button('Wykorzystanie'), 'SMS i MMS'],
  [button(/^Połączenia/), 'Zrealizowane połączenia'],
  [back, 'Transakcje'],
  [back, 'Stan konta'],
  [back, /^Cześć/],
  [button(/RAT\/2026\/0101/), 'Telefon Nivo 5'],
  [button(/Telefon Nivo 5/), 'Raty opłacone'],
  [back, 'Płatności'],
  [button('Płatności'), 'Stan konta'],
  [button('Rachunki i płatności'), 'Rachunki'],
  [back, 'Stan konta'],
  [back, /^Cześć/],
  [tab(/Płatności/), 'Do zapłaty'],
  [tab(/Profil/), 'Bezpieczeństwo'],
];

test('letters of twice the size leave every word whole and in sight', async ({ page }) => {
  test.slow();
  await signIn(page);
  for (const [go, sign] of way) {
    await go(page);
    await page.getByText(sign).filter({ visible: true }).first().waitFor();
    // Asks repeatedly, so a screen that is still moving gets time to settle. The sign names the
    // screen when it fails.
    await expect.poll(() => page.evaluate(findFaults), String(sign)).toEqual([]);
  }
});
