/*
 * Measures the longest stretch for which the page is too busy to answer during its start, for the
 * app beside the blank one. The phone is slowed before the address is opened, so that loading and
 * the first run of the code count too.
 */
import type { Browser } from '@playwright/test';

import { medians, openPhone, slowDown } from './browser';
import type { Pages } from './pages';
import { print } from './report';

const ROUNDS = 3;

/** The longest time for which the page did not answer, until it shows the text. */
async function start(browser: Browser, url: string, text: string) {
  const page = await openPhone(browser, url);
  await slowDown(page);
  await page.goto(url);
  await page.getByText(text).first().waitFor();
  // With no task of 50 ms or more the list is empty, and the 0 keeps the maximum from being
  // −Infinity.
  const blocked = await page.evaluate(() =>
    Math.max(0, ...globalThis.blocked.map(({ duration }) => duration)),
  );
  await page.context().close();
  return { blocked };
}

export async function measureStart(browser: Browser, { app, blank }: Pages) {
  const own = await medians(ROUNDS, () => start(browser, app, 'Dalej'));
  const reference = await medians(ROUNDS, () => start(browser, blank, 'Tarvik'));
  print({
    what: 'longest time without an answer at the start (blank app)',
    value: own.blocked,
    reference: reference.blocked,
    aim: 1,
  });
}
