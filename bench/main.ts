import { startBrowser } from './browser';
import { measureDashboard } from './dashboard';
import { measureFirstLoad } from './firstLoad';
import { measureKit } from './kit';
import type { Pages } from './pages';
import { printHeading } from './report';
import { measureStart } from './start';

const [app = '', blank = '', parts = '', chromium] = process.argv.slice(2);
const pages: Pages = { app, blank, parts };

async function bench() {
  const browser = await startBrowser(chromium);
  printHeading();
  await measureFirstLoad(browser, pages);
  await measureKit(browser, pages);
  await measureStart(browser, pages);
  await measureDashboard(browser, pages);
  await browser.close();
}

void bench();
