/*
 * Downloads and orders documents of a bill, and looks into an instalment agreement. Every test
 * begins signed in on the home screen. The invoice test uses the first bill, which has a file, and
 * then the last, whose file must be ordered before it can be had.
 */
import { expect, signIn, test, turn } from './journey';

test.beforeEach(async ({ page }) => {
  await signIn(page);
});

test('an invoice is downloaded, and an old one is ordered again', async ({ page, operator }) => {
  await page.getByRole('tab', { name: /Płatności/ }).click();
  await page.getByRole('button', { name: /^600 100 101/ }).click();
  await page.getByRole('button', { name: 'Rachunki i płatności' }).click();

  const bills = page.getByRole('button', { name: /^Rachunek za/ });
  await bills.first().click();
  await page.getByRole('button', { name: /^e-Faktura/ }).click();
  // Waiting begins before the click, as a download that starts earlier would be missed.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: /^faktura-.*pdf/ }).click();
  expect((await download).suggestedFilename()).toMatch(/^faktura-.*pdf$/);
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await page.getByRole('button', { name: 'Wstecz' }).click();

  // Changed before the order is made, so that the document is still being prepared when the list
  // is looked at. Setting it to 0 further down lets it become ready.
  await operator.pace(600_000);
  await bills.last().click();
  await page.getByRole('button', { name: /^e-Faktura/ }).click();
  await page.getByRole('button', { name: 'Zamów dokument' }).click();
  await page.getByRole('checkbox', { name: 'e-Faktura' }).click();
  await page.getByRole('button', { name: 'Zamów dokument' }).click();
  await page.getByRole('heading', { name: 'Potwierdzenie zamówienia dokumentu' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page.getByText('Przygotowujemy')).toBeVisible();

  // It shows to whoever comes back to look for it.
  await operator.pace(0);
  await page.clock.fastForward(60_000);
  // Coming back is a change from hidden to visible, so the page has to be hidden first. Nothing is
  // clicked to make the file show.
  await turn(page, 'hidden');
  await turn(page, 'visible');
  await expect(page.getByRole('button', { name: /^faktura-.*pdf/ })).toBeVisible();
});

test('an instalment agreement shows its schedule and takes a name of its own', async ({ page }) => {
  await page.getByRole('button', { name: /RAT\/2026\/0101/ }).click();
  await page.getByRole('button', { name: /Telefon Nivo 5/ }).click();
  await expect(page.getByRole('heading', { name: 'Raty nieopłacone' })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).click();

  await page.getByRole('button', { name: 'Zmień nazwę umowy' }).click();
  await page.getByLabel('Nazwa').fill('Telefon Ani');
  await page.getByRole('button', { name: 'Zapisz' }).click();
  await expect(page.getByRole('button', { name: /Telefon Ani/ })).toBeVisible();
});
