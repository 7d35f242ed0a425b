/*
 * Signs in as one demo customer after another and compares the amounts and dates that different
 * screens show. The comparisons for a number or an agreement come from helpers; here the customers
 * are chosen, and the bills collected along the way are held against the payments screen at the
 * end. Fixed customers serve for prices, usage and limits.
 */
import { demoCustomers } from '../operator/data/customers';
import { bill, comparePostpaid, comparePrepaid } from './comparePayments';
import { compareAgreement, compareLimits, comparePrices, compareUsage } from './compareServices';
import { goHome, signIn, test } from './journey';
import { expectSame, findAll, openArea, press, read, zl } from './screenText';

test.setTimeout(400_000);
test.use({ actionTimeout: 30_000 });

/** Where a customer has more accounts, or an account more numbers, the first is like the rest. */
const MANY = 4;
/**
 * Four items are all visited, but of five or more just the first is, which keeps the run short.
 */
const withoutLikes = <Item>(items: readonly Item[]) => (items.length > MANY ? items.slice(0, 1) : items);

/** They have only fewer of the same than another one. */
const likes = ['numery-10@example.com', 'numery-100@example.com'];

/** Those whom the sign-in leads straight to the home screen. */
const customers = demoCustomers().filter(
  ({ login, kind, company, accounts, isActive, trustsNewDevices, hasAcceptedStatutes }) =>
    !likes.includes(login) &&
    kind === 'individual' &&
    company === 'MRN' &&
    accounts.length > 0 &&
    isActive &&
    trustsNewDevices &&
    hasAcceptedStatutes,
);

for (const { login, secrets, accounts } of customers)
  test(`${login} reads the same amounts and dates on every screen`, async ({ page }) => {
    await signIn(page, login, secrets[0]!.value);
    const bills: string[][] = [];
    const known = withoutLikes(accounts.filter(({ isAuthorized }) => isAuthorized));
    for (const { type, subscriptions, agreements } of known) {
      // Written as the screens show it: 48600100101 becomes "600 100 101".
      const numbers = subscriptions.map(({ msisdn }) => msisdn.replace(/^48(...)(...)/, '$1 $2 '));
      // Each number of an account that is not postpaid is compared, while a postpaid one is read
      // through its first number and yields its bills.
      if (type !== 'Postpaid') for (const number of numbers) await comparePrepaid(page, number);
      else if (numbers[0]) bills.push(...(await comparePostpaid(page, numbers[0])));
      if (agreements[0] && agreements.length <= MANY) await compareAgreement(page, agreements[0].id);
    }
    // Without postpaid bills there is nothing to hold against the payments screen.
    if (bills.length === 0) return;

    await goHome(page);
    const [home] = await read(page, String.raw`Koncie Zorvo\|-${zl}`);
    await openArea(page, 'Płatności');
    await press(page, 'Abonament');
    const [area = '', total] = await read(page, String.raw`(Rachunek za.*)Do zapłaty\|${zl}`);
    expectSame('what is owed in all', { home, payments: total });
    // The payments screen may list more bills than were collected, so just as many are taken from
    // its top, and the order has to agree.
    expectSame('the bills', { numbers: bills, payments: findAll(area, bill).slice(0, bills.length) });
  });

// What the others are offered is the same.
for (const [login, password, number] of [
  ['anna@example.com', 'haslo-anny', '600 100 101'],
  ['kamil@example.com', 'haslo-kamila', '600 120 101'],
] as const)
  test(`${number} is told the same prices on every screen`, async ({ page }) => {
    await signIn(page, login, password);
    await comparePrices(page, number);
  });

test('what was used today, and what may be spent, is the same on every screen', async ({ page }) => {
  await signIn(page);
  await compareUsage(page, '600 100 101');
  await compareLimits(page, '600 100 101');
});
