import { expect, signIn, test } from './journey';

test('a payment card is added on the payment operator’s page, and removed again', async ({ page }) => {
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  await page.getByRole('tab', { name: 'Profil' }).click();
  await page.getByRole('button', { name: 'Zarządzanie kartą' }).click();
  await page.getByRole('button', { name: 'Ustaw metodę płatności' }).click();
  await page.getByLabel(/^Adres e-mail/).fill('piotr@example.com');
  await page
    .getByLabel(/^Adres e-mail/)
    .nth(1)
    .fill('piotr@example.com');
  await page.getByRole('checkbox', { name: /^Akceptuję regulamin/ }).click();
  await page.getByRole('button', { name: 'Dodaj kartę' }).click();

  await page
    .frameLocator('iframe')
    .getByRole('button', { name: /^Dodaj kartę/ })
    .click();
  await page.getByRole('heading', { name: 'Karta została dodana!' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();

  await page.getByRole('button', { name: /4242/ }).click();
  await page.getByRole('button', { name: 'Usuń kartę' }).click();
  await page.getByRole('heading', { name: 'Karta została usunięta!' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page.getByRole('button', { name: 'Ustaw metodę płatności' })).toBeVisible();
});
