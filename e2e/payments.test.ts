/*
 * Follows money from the payments tab: topping up a prepaid number, choosing among bills, and
 * typing another amount. The tests read most results from the accessible names of radios and
 * checkboxes, which contain the balance or the sum.
 */
import { expect, signIn, test, typeAnew } from './journey';

test('a prepaid number is topped up on the operator’s page and shows the new balance', async ({ page }) => {
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  await page.getByRole('tab', { name: /Płatności/ }).click();
  // The balance is part of the name, so the later name proves the top-up: 5,20 + 50,00 = 55,20.
  await expect(page.getByRole('radio', { name: '600 200 101 5,20 zł' })).toBeChecked();
  await page.getByRole('button', { name: 'Doładuj' }).click();

  const site = page.frameLocator('iframe');
  await expect(site.getByLabel('Numer telefonu')).toHaveValue('600200101');
  await site.getByRole('radio', { name: '50,00 zł' }).check();
  await site.getByRole('button', { name: 'Doładuj' }).click();
  await expect(page.getByRole('radio', { name: '600 200 101 55,20 zł' })).toBeVisible();
});

test('bills are chosen, and the choice is still there after a look elsewhere', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /Płatności/ }).click();
  await expect(page.getByRole('checkbox', { name: 'Do zapłaty 155,00 zł' })).toBeChecked();
  // Takes one bill out of the sum: 155,00 less 85,00 leaves the 70,00 expected below.
  await page.getByRole('checkbox', { name: /85,00 zł/ }).click();
  await page.getByRole('button', { name: 'Na Kartę' }).click();
  await expect(page.getByRole('radio', { name: /600 100 103/ })).toBeChecked();

  await page.getByRole('tab', { name: /Start/ }).click();
  await page.getByRole('tab', { name: /Płatności/ }).click();
  await page.getByRole('button', { name: 'Abonament' }).click();
  await expect(page.getByRole('checkbox', { name: 'Do zapłaty 70,00 zł' })).not.toBeChecked();
  await expect(page.getByRole('button', { name: 'Przejdź do płatności' })).toBeEnabled();

  // Leaves the tab on prepaid numbers, so the press on the debt at Start has to bring the bills
  // back, with the sum still at 70,00.
  await page.getByRole('button', { name: 'Na Kartę' }).click();
  await page.getByRole('tab', { name: /Start/ }).click();
  await page.getByRole('button', { name: /^-155,00 zł/ }).click();
  await expect(page.getByRole('checkbox', { name: 'Do zapłaty 70,00 zł' })).toBeVisible();
});

test('another amount than the chosen bills, typed in their place', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /Płatności/ }).click();
  await page.getByRole('button', { name: /600 100 101/ }).click();
  await page.getByRole('button', { name: 'Zapłać', exact: true }).click();
  const amount = page.getByLabel(/Kwota w złotych/);
  await expect(amount).toHaveValue('70,00');
  await typeAnew(page, amount, '120,5');
  // The field keeps what was typed, without adding a zero; the transfer data below shows the same
  // amount as 120,50 zł.
  await expect(amount).toHaveValue('120,5');

  await page.getByRole('button', { name: 'Dane do przelewu' }).click();
  await expect(page.getByText('120,50 zł')).toBeVisible();
});
