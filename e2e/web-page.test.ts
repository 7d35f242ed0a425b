/*
 * Follows a web page that the app shows in an iframe, using the chat as the example. The first
 * test sends a message and leaves through the page's own link, which must bring back the home
 * screen. The second cuts the connection before the page is asked for, then retries without and
 * with a network.
 */
import { expect, signIn, test } from './journey';

test('the chat opens inside the app, takes a message and closes itself', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Czat' }).click();
  await page.getByRole('radio', { name: '600 100 102' }).click();
  await page.getByRole('button', { name: 'Gotowe' }).click();

  const chat = page.frameLocator('iframe');
  await chat.getByLabel('Wiadomość').fill('Dzień dobry');
  await chat.getByRole('button', { name: 'Wyślij' }).click();
  await expect(chat.getByText('Dziękujemy za wiadomość.').last()).toBeVisible();
  await chat.getByRole('link', { name: 'Zamknij' }).click();
  await expect(page.getByRole('heading', { name: /^Cześć/ })).toBeVisible();
  // The home screen alone is not enough: the frame must be gone from the document, not merely
  // covered.
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a page that cannot be loaded says so in Polish, and can be asked for again', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Czat' }).click();
  await page.getByRole('radio', { name: '600 100 102' }).click();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
  await expect(page.getByText('Brak połączenia z internetem')).toBeVisible();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  const retry = page.getByRole('button', { name: 'Spróbuj ponownie' });
  await retry.click();
  // A retry without a connection must end in the same offer, so the customer can ask again.
  await expect(retry).toBeVisible();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
  await retry.click();
  await expect(page.frameLocator('iframe').getByLabel('Wiadomość')).toBeVisible();
});
