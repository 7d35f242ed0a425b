/*
 * Checks that a screen about one number, account or agreement keeps its content when an app link
 * opens something else above it. One test signs in once and walks through the table of ways: it
 * follows a way, reads the text of the front screen, opens two links in turn, goes back after each
 * and compares the text. The rows share one session, so each must end on the home screen where the
 * next begins.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, tap, test } from './journey';

const press = (name: string | RegExp) => (page: Page) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();
const first = press(/600 100 101/);
const others = [first, press('Usługi dodatkowe')];
const bills = [first, press('Płatności')];
const agreement = press(/RAT\/2026\/0101/);

/** The way from the home screen to each kind of screen that is about a number, an account or an agreement. */
const screens: [what: string, ...way: ((page: Page) => Promise<void>)[]][] = [
  ['a number', first],
  ['its bills', ...bills],
  ['the sum to pay', ...bills, press('Zapłać')],
  ['the data for a transfer', ...bills, press('Zapłać'), press('Dane do przelewu')],
  ['the history of its payments', ...bills, press('Rachunki i płatności')],
  ['what is left of its data', first, press('Internet')],
  ['its other services', ...others],
  ['the limit for special numbers', ...others, press(/Premium Rate/)],
  ['the limit for the store', ...others, press('Google Play')],
  ['top-ups for others', ...others, press(/^Doładowanie Zorvo na Kartę/)],
  ['a prepaid number', press(/600 100 103/), press('Płatności')],
  ['an agreement', agreement],
  ['the payments of an agreement', agreement, press('Płatności')],
];

const goBack = (page: Page) => page.evaluate(() => window.simulatedDevice!.pressBack!());

/** What stands on the screen in front, once it no longer changes; the wish for a rating comes and goes by itself. */
async function read(page: Page) {
  let words = '';
  // The text counts as settled when two readings in a row agree. The first try cannot pass, since
  // it compares real words with the empty string, so there are at least two readings, 800 ms
  // apart.
  await expect(async () => {
    const before = words;
    words = await page.getByRole('main').filter({ visible: true }).last().innerText();
    expect(words).toMatch(/\w/);
    expect(words).toBe(before);
  }).toPass({ intervals: [800], timeout: 20_000 });
  return words.replace(/Lubisz tę aplikację\?\s+Chcielibyśmy poznać Twoją opinię\s+/, '');
}

test('a screen still shows the number that it was opened for, whatever a link has opened above it', async ({
  page,
}) => {
  test.setTimeout(300_000);
  await signIn(page);
  for (const [what, ...way] of screens) {
    await test.step(what, async () => {
      for (const go of way) await go(page);
      const words = await read(page);
      // The first link names a number other than the 600 100 101 most ways start from; the second
      // names none and leads to a choice of number.
      const links = [
        ['app://lead?id=oferta&msisdn=600100102', page.getByText(/kontakt/i)],
        ['app://lead?id=oferta', page.getByRole('heading', { name: /^Wybierz numer/ })],
      ] as const;
      for (const [link, sign] of links) {
        await tap(page, link);
        await sign.filter({ visible: true }).first().waitFor();
        await goBack(page);
        await expect(async () => expect(await read(page)).toBe(words)).toPass({ timeout: 10_000 });
      }
      // One step back for each press of the way: the data for a transfer took four presses, so
      // four steps back.
      for (let left = way.length; left > 0; left--) await goBack(page);
      await page.getByRole('tab', { name: /^Start/ }).click();
    });
  }
});
