import type { Page } from '@playwright/test';

import { expect, goHome } from './journey';
import { back, expectSame, findAll, inGrosz, openArea, openContract, press, read, zl } from './screenText';

/** How far an agreement is paid off, and what comes next. */
export async function compareAgreement(page: Page, id: string) {
  await goHome(page);
  const [left] = await read(page, String.raw`${id}\|[^|]+\|Pozostał\S+ (\d+) rat`);
  await openContract(page, id);
  const [sold, paid, all, next, due] = await read(
    page,
    String.raw`zawarcia umowy\|([^|]+).*Opłacone (\d+) z (\d+).*płatność\|${zl}\|Termin płatności\|(\d+ \S+)`,
  );
  await press(page, /Opłacone/);
  const [scheduledSale, scheduledDue, scheduled] = await read(
    page,
    String.raw`Data sprzedaży\|([^|]+).*Raty nieopłacone\|\d+\|Płatność do ([^|]+)\|${zl}`,
  );
  expectSame(`the parts left of ${id}`, { home: Number(left), contract: Number(all) - Number(paid) });
  expectSame(`the next part of ${id}`, {
    contract: [sold, due, next],
    schedule: [scheduledSale, scheduledDue, scheduled],
  });
}

/** The prices above the number that a product is for: the first, and those that follow. */
async function readPrices(page: Page) {
  const [above = ''] = await read(page, String.raw`(.*zł.*)\|Dla numeru`);
  return findAll(above, String.raw`(\d+(?:[.,]\d+)?) zł`).map(([price]) => inGrosz(price));
}

const kinds = ['Internet', 'SMS i MMS', 'Pakiety', 'Roaming', 'Usługi dodatkowe', 'Platformy streamingowe'];

/** What each product that can be ordered costs: in the list, in its details, and in the order. */
export async function comparePrices(page: Page, number: string) {
  await goHome(page);
  await openArea(page, 'Usługi');
  await page.getByRole('radio', { name: number }).click();
  await press(page, 'Gotowe');
  for (const kind of kinds) {
    await page.getByRole('button', { name: kind, exact: true }).last().click();
    const [list = ''] = await read(page, String.raw`^${kind}\|(.+)`);
    for (const [name = '', price] of findAll(list, String.raw`([^|]+)\|${zl}`)) {
      await press(page, new RegExp(`^${name}`));
      const details = await readPrices(page);
      await press(page, 'Dalej');
      await read(page, `^Włącz ${name}`);
      expectSame(`what ${name} costs`, { details, order: await readPrices(page) });
      expect.soft(details, `${name} in the list`).toContain(inGrosz(price));
      await back(page);
      await back(page);
    }
    await back(page);
  }
}

/** What a number may spend, where it is told and where it is changed. */
export async function compareLimits(page: Page, number: string) {
  await goHome(page);
  await press(page, new RegExp(number));
  await press(page, 'Usługi dodatkowe');
  await press(page, 'Google Play');
  const [limit, total] = await read(page, String.raw`(\d+[,\d]*) zł / miesiąc.*Pozostało .* z ${zl}`);
  await press(page, 'Zmień limit');
  const [active] = await read(page, `Aktywny Limit: ${zl}`);
  expectSame('the limit', { limit: inGrosz(limit), total: inGrosz(total), active: inGrosz(active) });
}

/** What was used today: as a sum of its kind, above the list, and below it. */
export async function compareUsage(page: Page, number: string) {
  await goHome(page);
  await press(page, new RegExp(number));
  await press(page, 'Internet');
  await press(page, 'Zużycie danych');
  await press(page, /^Ostatnie/);
  await page.getByRole('radio', { name: 'Dzisiaj' }).click();
  await press(page, 'Gotowe');
  const [sum = ''] = await read(page, String.raw`Dzisiaj\|Dzisiaj\|Internet\|([\d,]*) `);
  await press(page, /^Internet/);
  const [above, below] = await read(page, String.raw`dzisiaj: ([\d,]+) .*Łącznie:\|([\d,]+) `);
  expectSame('the data of today', { sum: inGrosz(sum), above: inGrosz(above), below: inGrosz(below) });
}
