/*
 * Changes personal data from the profile: a contact e-mail, which must be repeated and proven with
 * a code, and a home address, which is completed from suggestions. The shared setup signs in and
 * opens the personal data, so each test begins at that list and ends by finding the new value on a
 * button.
 */
import { atEachPace, expect, signIn, test } from './journey';

test.beforeEach(async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await page.getByRole('button', { name: 'Dane osobowe' }).click();
});

atEachPace(() => {
  test('a new contact e-mail is proven with a code', async ({ page, operator }) => {
    await page.getByRole('button', { name: 'Adres e-mail' }).click();
    await page.getByRole('button', { name: 'Ustaw adres e-mail' }).first().click();
    await page.getByLabel(/^Adres e-mail/).fill('nowa@example.com');
    await page.getByRole('button', { name: 'Zapisz' }).click();
    const again = page.getByLabel(/^Potwierdź adres/);
    // Keys go to whatever has the focus, so each move is awaited before the next Enter: the first
    // leads from the repeated address to the save button, the second presses it.
    await expect(again).toBeFocused();
    await again.fill('nowa@example.com');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('button', { name: 'Zapisz' })).toBeFocused();
    await page.keyboard.press('Enter');

    const code = page.getByLabel(/cyfrę kodu numer 1 /);
    await code.fill('0000');
    await expect(page.getByText('Kod jest nieprawidłowy')).toBeVisible();
    await page.getByRole('button', { name: 'Wyślij ponownie' }).click();
    await expect(page.getByText('Kod jest nieprawidłowy')).toBeHidden();
    // Saving sent the first code and this press the second; the newest stands first in the list.
    await expect.poll(async () => (await operator.codes()).length).toBe(2);
    await code.fill((await operator.codes())[0]!.code);

    await page.getByRole('button', { name: 'Gotowe' }).click();
    await expect(page.getByRole('button', { name: 'nowa@example.com' })).toBeVisible();
  });
});

atEachPace(() => {
  test('a new address is found from its first letters', async ({ page }) => {
    await page.getByRole('button', { name: 'Adres domowy' }).click();
    await page
      .getByRole('button', { name: /Warszawa/ })
      .first()
      .click();
    const city = page.getByLabel('Miejscowość');
    // The old city is cleared first, then the letters are typed key by key, as a user would, to
    // bring up suggestions. "krak" must find Kraków despite the small letter and the missing
    // accent.
    await city.fill('');
    await city.pressSequentially('krak');
    await page.getByText('Kraków').click();
    await expect(city).toHaveValue('Kraków');
    const postalCode = page.getByLabel('Kod pocztowy');
    await postalCode.fill('');
    await postalCode.pressSequentially('30-0');
    await page.getByText('30-001').click();
    await expect(postalCode).toHaveValue('30-001');
    await page.getByRole('button', { name: 'Zapisz' }).click();
    await page.getByRole('button', { name: 'Gotowe' }).click();
    await expect(page.getByRole('button', { name: /30-001 Kraków/ })).toBeVisible();
  });
});
