import type { Page } from '@playwright/test';

import { goHome } from './journey';
import {
  back,
  button,
  expectSame,
  findAll,
  inGrosz,
  openArea,
  openContract,
  press,
  read,
  sumOf,
  zl,
} from './screenText';

/** So many bills are looked at document by document. */
const ENOUGH = 2;

/** Its month, when it is due, and what is left of it. */
export const bill = String.raw`Rachunek za ([^|]+)\|([^|]+)\|${zl}`;

async function openPayments(page: Page, number: string) {
  await goHome(page);
  await press(page, new RegExp(number));
  await press(page, 'Płatności');
}

/** Each bill in the list of documents, in its details, and document by document. */
async function compareBills(page: Page, unpaid: string[][]) {
  await press(page, 'Rachunki i płatności');
  await press(page, 'Rachunki');
  const [list = ''] = await read(page, '(Rachunek za.*)');
  const bills = findAll(list, String.raw`Rachunek za ([^|]+)\|(\S+)\|${zl}`).slice(0, ENOUGH);
  for (const [position, [month, state, total]] of bills.entries()) {
    await button(page, /^Rachunek za/)
      .nth(position)
      .click();
    const [amount, shownState, due, documents = ''] = await read(
      page,
      String.raw`Kwota\|${zl}\|Status\|([^|]+)\|Termin płatności\|([^|]+).*Dokumenty finansowe\|(.*?)(\|Raty|$)`,
    );
    expectSame(`the bill of ${month}`, { list: [total, state], details: [amount, shownState] });
    const [, reminder] = unpaid.find(([name]) => name === month) ?? [];
    if (reminder?.startsWith('Płatność do'))
      expectSame(`when ${month} is due`, { reminder, details: `Płatność do ${due}` });
    const parts = findAll(documents, String.raw`płacone\|${zl}`).map(([part]) => part);
    expectSame(`the documents of ${month}`, { bill: inGrosz(amount), documents: sumOf(parts) });
    await back(page);
  }
  await back(page);
}

/** What a number that gets a bill owes: as a sum, bill by bill, and where it is paid. Tells the bills. */
export async function comparePostpaid(page: Page, number: string) {
  await openPayments(page, number);
  const [state, rest = ''] = await read(
    page,
    String.raw`Stan konta\|([+-]?[\d]+,\d\d zł)(.*)Rachunki i płatności`,
  );
  const bills = findAll(rest, bill);
  if (bills.length > 0) {
    const all = bills.length > 1 ? 'Zaznacz wszystkie' : /^Rachunek za/;
    await page.getByRole('checkbox', { name: all }).check();
    await press(page, 'Zapłać');
    const proposal = await page.getByLabel(/Kwota w złotych/).inputValue();
    expectSame(`what ${number} owes`, {
      state: -inGrosz(state),
      bills: sumOf(bills.map(([, , left]) => left)),
      proposal: inGrosz(proposal),
    });
    await back(page);
  }
  await compareBills(page, bills);
  return bills;
}

/** What is left on a number that is topped up, and until when. */
export async function comparePrepaid(page: Page, number: string) {
  await goHome(page);
  const [home] = await read(page, String.raw`${number}\|${zl}`);
  await openArea(page, 'Płatności');
  await press(page, 'Na Kartę');
  const [list] = await read(page, String.raw`Doładowanie numeru.*${number}\|${zl}`);
  await openPayments(page, number);
  const [tab, validity] = await read(page, String.raw`Stan konta\|${zl}\|Ważność konta: ([^|]+)`);
  await openContract(page, number);
  const [expiry, contract] = await read(page, String.raw`Data ważności\|([^|]+).*Stan konta\|${zl}`);
  expectSame(`what is left on ${number}`, { home, list, tab, contract });
  // The last days are counted.
  if (!/^\d dni|^1 dzień/.test(validity!))
    expectSame(`the end of ${number}`, { tab: validity, contract: expiry });
}
