/*
 * Measures how soon the home screen is drawn and how smoothly its list scrolls, for customers with
 * 10 and with 1,000 numbers. Each round takes a fresh phone, signs in at full speed, and slows the
 * phone only before the press that opens the home screen. The medians of these rounds are then set
 * against each other and against a plain list.
 */
import type { Browser } from '@playwright/test';

import { medians, openPhone, slowDown } from './browser';
import { signInUpToHome } from './goHome';
import type { Pages } from './pages';
import { press } from './press';
import { read } from './reading';
import { print } from './report';

const ROUNDS = 3;

async function readDashboard(browser: Browser, url: string, numbers: number) {
  const page = await openPhone(browser, url);
  const last = await signInUpToHome(page, url, `numery-${numbers}@example.com`, 'haslo-numery');
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  const { drawn } = await press(last);
  // `read` leaves the list at its top, so the second reading covers the same way again, with rows
  // that have been in sight before.
  const first = await read(page);
  const second = await read(page);
  await page.context().close();
  return { drawn, ...first, again: second.waiting };
}

async function readPlainRows(browser: Browser, url: string) {
  const page = await openPhone(browser, url);
  await page.goto(`${url}#plain`);
  await slowDown(page);
  await press(page.getByRole('button'));
  const { long } = await read(page);
  await page.context().close();
  return { long };
}

export async function measureDashboard(browser: Browser, { app, parts }: Pages) {
  const ten = await medians(ROUNDS, () => readDashboard(browser, app, 10));
  const thousand = await medians(ROUNDS, () => readDashboard(browser, app, 1000));
  const plain = await medians(ROUNDS, () => readPlainRows(browser, parts));
  // The aim is a share of the frames here: of 300 frames, 15 may lack data.
  print({
    what: 'ten accounts, first reading: frames that lack data (all)',
    value: ten.waiting,
    reference: ten.frames,
    unit: '',
    aim: 1 / 20,
  });
  // An aim of 0 holds only if the median count is 0.
  print({
    what: 'ten accounts, second reading: frames that lack data (all)',
    value: ten.again,
    reference: ten.frames,
    unit: '',
    aim: 0,
  });
  print({
    what: 'late frames while reading 1,000 numbers (all)',
    value: thousand.late,
    reference: thousand.frames,
    unit: '',
    aim: 0.15,
  });
  print({
    what: 'long frames while reading 10 numbers (plain rows)',
    value: ten.long,
    reference: plain.long,
    aim: 2,
  });
  print({
    what: 'dashboard of 1,000 numbers drawn (10 numbers)',
    value: thousand.drawn,
    reference: ten.drawn,
    aim: 1.5,
  });
}
