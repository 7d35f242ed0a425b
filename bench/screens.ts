/*
 * Measures how soon screens open after a press, for customers with 10 and with 1,000 numbers. A
 * walk signs in, slows the phone down, and presses through the areas and then the lists reached
 * from the profile. The slowest first frames of the short walk are set beside a swap of two plain
 * pages, and the lists of the long walk beside the same lists of the short one.
 */
import type { Browser } from '@playwright/test';

import { openPhone, slowDown } from './browser';
import { signInUpToHome } from './goHome';
import type { Pages } from './pages';
import { press } from './press';
import { print } from './report';

/**
 * Profil has to stay last, because the roads below start from it.
 */
const AREAS = ['Płatności', 'Usługi', 'Pomoc', 'Profil'];
/** From the profile to lists with a row for each number. */
const ROADS = [
  ['Dane osobowe', 'Adres e-mail'],
  ['Dane osobowe', 'Adres domowy'],
  ['Zarządzanie zgodami'],
  ['Dokumenty i umowy'],
  ['Udostępnianie'],
  ['Wymień kartę na eSIM'],
];

interface Opened {
  name: string;
  first: number;
  drawn: number;
}

/** Goes to each area of the menu, and from the last to each list, as a customer with so many numbers. */
async function walk(browser: Browser, url: string, numbers: number) {
  const page = await openPhone(browser, url);
  const last = await signInUpToHome(page, url, `numery-${numbers}@example.com`, 'haslo-numery');
  await last.click();
  await page.getByRole('tab', { name: 'Start' }).waitFor();
  await page.waitForLoadState('networkidle');
  await slowDown(page);

  const tabs: Opened[] = [];
  for (const name of AREAS) tabs.push({ name, ...(await press(page.getByRole('tab', { name }))) });

  const screens: Opened[] = [];
  // Each step of a road gives an entry of its own, so the six roads give eight, with "Dane
  // osobowe" among them twice.
  for (const road of ROADS) {
    for (const name of road)
      screens.push({ name, ...(await press(page.getByRole('button', { name, exact: true }))) });
    // One press back for each step, so that the next road starts from the profile again.
    for (let depth = road.length; depth > 0; depth--)
      await page.getByRole('button', { name: 'Wstecz' }).click();
    await page.getByRole('tab', { name: 'Profil' }).waitFor();
  }
  await page.context().close();
  return { tabs, screens };
}

async function swapPlainPages(browser: Browser, url: string) {
  const page = await openPhone(browser, url);
  await page.goto(`${url}#plain`);
  await slowDown(page);
  const { first } = await press(page.getByRole('button'));
  await page.context().close();
  return first;
}

const slowest = (opened: Opened[]) => opened.toSorted((one, other) => other.first - one.first)[0]!;

export async function measureScreens(browser: Browser, { app, parts }: Pages) {
  const reference = await swapPlainPages(browser, parts);
  const ten = await walk(browser, app, 10);
  const thousand = await walk(browser, app, 1000);

  for (const [kind, { name, first }] of [
    ['area', slowest(ten.tabs)],
    ['screen', slowest(ten.screens)],
  ] as const)
    print({ what: `press to the slowest ${kind}, "${name}" (two plain pages)`, value: first, reference });

  // Both walks take the same roads in the same order, so an index means the same screen in both.
  const lists = thousand.screens.map(({ name, drawn }, i) => ({
    name,
    drawn,
    reference: ten.screens[i]!.drawn,
  }));
  // The worst by ratio, not by time: 300 ms against 100 comes before 900 against 600.
  const worst = lists.toSorted((a, b) => b.drawn / b.reference - a.drawn / a.reference)[0]!;
  print({
    what: `worst list of 1,000 drawn, "${worst.name}" (of 10)`,
    value: worst.drawn,
    reference: worst.reference,
    aim: 1.5,
  });
}
