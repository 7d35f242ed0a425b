/*
 * Runs the chosen measures one after another in a single browser and prints their results as one
 * table.
 */
import { startBrowser } from './browser';
import { measureDashboard } from './dashboard';
import { measureFirstLoad } from './firstLoad';
import { measureKit } from './kit';
import type { Pages } from './pages';
import { printHeading } from './report';
import { measureScreens } from './screens';
import { measureStart } from './start';

const measures = {
  load: measureFirstLoad,
  kit: measureKit,
  start: measureStart,
  dashboard: measureDashboard,
  screens: measureScreens,
};

/**
 * The order counts: three addresses, the browser's path, then the names of the measures to run.
 * Ending with `start kit` runs these two, in the order of `measures`; without names all of them
 * run.
 */
const [app = '', blank = '', parts = '', chromium, ...only] = process.argv.slice(2);
const pages: Pages = { app, blank, parts };

async function bench() {
  const browser = await startBrowser(chromium);
  printHeading();
  for (const [name, measure] of Object.entries(measures))
    if (only.length === 0 || only.includes(name)) await measure(browser, pages);
  await browser.close();
}

void bench();
