/*
 * Walks through the payment and usage screens of single numbers: refills and paid calls, a month
 * of data use day by day, a service that has to be switched on before uses are listed, and the
 * fees and refund of a balance. Each journey signs in anew and goes by the buttons a customer
 * presses, so every step relies on the screen that the one before it opened. The last journey
 * replaces two of the operator's answers before it signs in, so that the app cannot load other
 * ones first.
 */
import { expect, signIn, test } from './journey';

test('a number that is topped up: refills, and the calls of a month that cost something', async ({
  page,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: '600 100 103' }).click();
  await page.getByRole('button', { name: 'Płatności' }).click();
  await page.getByRole('button', { name: 'Historia płatności' }).click();
  await page.getByRole('button', { name: 'Historia doładowań' }).click();
  await expect(page.getByRole('main').getByText('Łącznie: 50,00 zł')).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).click();

  await page.getByRole('button', { name: 'Wykorzystanie' }).click();
  await page.getByRole('button', { name: 'Ostatnie 30 dni' }).click();
  await page.getByRole('radio', { name: 'Ostatnie 7 dni' }).click();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  await page.getByRole('button', { name: /^Połączenia/ }).click();
  // Fits a day's heading such as "Dzisiaj, 5 maja": one word, a comma, the day of the month and
  // one more word. The locator looks anew at each use, so it follows the list as it changes.
  const days = page.getByRole('heading', { name: /^\S+, \d+ \S+$/ });
  await expect(days.first()).toHaveText(/^Dzisiaj, /);
  await page.getByRole('checkbox', { name: 'Pokaż tylko płatne' }).click();
  // The space before the zero keeps a fee of 10,00 zł out of the match, and \s also takes a
  // no-break space before the currency.
  await expect(page.getByLabel(/^Opłata.* 0,00\szł$/)).toHaveCount(0);
});

test('a number that gets a bill: from the chart to the sums, and on to each use of a month', async ({
  page,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: '600 100 101' }).click();
  await page.getByRole('button', { name: 'Internet', exact: true }).click();
  await page.getByRole('button', { name: 'Zużycie danych' }).click();
  await page.getByRole('button', { name: /^Internet\s*[\d,]+ MB/ }).click();
  const days = page.getByRole('heading', { name: /^\S+, \d+ \S+$/ });
  await days.first().waitFor();
  // The month comes in pages, and the end of each brings the next.
  const longAgo = new Date(Date.now() - 28 * 86_400_000);
  // Gives a text such as "5 maja". With the comma put in front of it below, the heading of "15
  // maja" does not match.
  const date = longAgo.toLocaleDateString('pl-PL', { day: 'numeric', month: 'long' });
  // Scroll and check are repeated together, because the last heading is another one once a page
  // has been added. The 200 ms let a failed check give way to the next scroll quickly.
  await expect(async () => {
    await days.last().scrollIntoViewIfNeeded();
    await expect(page.getByRole('heading', { name: `, ${date}` })).toBeAttached({ timeout: 200 });
  }).toPass();
});

test('a number whose uses nobody lists: the service that does is on offer, and then they are there', async ({
  page,
}) => {
  await signIn(page, 'kamil@example.com', 'haslo-kamila');
  await page.getByRole('button', { name: '600 120 103' }).click();
  await page.getByRole('button', { name: 'Płatności' }).click();
  await page.getByRole('button', { name: 'Historia płatności' }).click();
  await page.getByRole('button', { name: 'Wykorzystanie' }).click();
  await page.getByRole('button', { name: 'Nie masz włączonego bieżącego użycia' }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }).click();
  // Without exact, the name would match as a part of others and in any case of letters, as in "Nie
  // masz włączonego bieżącego użycia".
  await page.getByRole('button', { name: 'Włącz', exact: true }).click();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page.getByRole('button', { name: /^Połączenia/ })).toBeVisible();
});

test('money on an account: what it was charged, and the form to have the rest back', async ({
  page,
  operator,
}) => {
  await operator.answer({
    method: 'GET',
    path: '/api/v1/account/billing-account/*/balance',
    status: 200,
    body: { balance: { amount: 18.4, inactivityFeeCharged: true } },
  });
  await operator.answer({
    method: 'GET',
    path: '/api/v1/payment/history',
    status: 200,
    body: { history: [{ paymentDate: '2026-02-20T10:00:00Z', description: 'Konto', amount: 9 }] },
  });
  await signIn(page);
  await page.getByRole('button', { name: '600 100 103' }).click();
  await page.getByRole('button', { name: 'Płatności' }).click();
  await page.getByRole('button', { name: 'Informacja o opłatach za brak aktywności' }).click();
  // The only entry is dated 20 February 2026, and the screen names the whole month around it, from
  // the 1st to the 28th.
  await expect(page.getByText('1 - 28 luty 2026')).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).click();

  // The balance of 18.4 from the answer above, in Polish notation with two decimals.
  await page.getByRole('button', { name: /^18,40 zł/ }).click();
  await page.getByRole('button', { name: 'Wypełnij wniosek' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Zwrot środków' })).toBeVisible();
});
