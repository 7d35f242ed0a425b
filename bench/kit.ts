/*
 * Times how long a thousand Box and Typography take to draw beside the plain View and Text that
 * look the same. The drawing happens in the parts page, which sets `measures` only once it is
 * mounted, so the calls have to wait for that. All four kinds are drawn in each round and share
 * its conditions.
 */
import type { Browser } from '@playwright/test';

import { medians, openPhone } from './browser';
import type { Pages } from './pages';
import { print } from './report';

export async function measureKit(browser: Browser, { parts }: Pages) {
  const page = await openPhone(browser, parts);
  await page.goto(parts);
  await page.waitForFunction(() => globalThis.measures);
  const draw = () =>
    page.evaluate(() => {
      const { draw } = globalThis.measures!;
      return { View: draw('View'), Box: draw('Box'), Text: draw('Text'), Typography: draw('Typography') };
    });
  await medians(5, draw); // until the browser has compiled what it runs often
  const times = await medians(25, draw);
  await page.context().close();

  const aim = 1.5;
  print({ what: '1,000 Box (plain views)', value: times.Box, reference: times.View, aim });
  print({
    what: '1,000 Typography (plain texts)',
    value: times.Typography,
    reference: times.Text,
    aim,
  });
}
