/*
 * Walks through the sign-in forms of both kinds of customer and then the registration form in a
 * single page, finding fields by label and comparing their autocomplete attribute.
 */
import { expect, open, test } from './journey';

test('password managers find every field by its name', async ({ page }) => {
  const isNamed = (label: RegExp | string, name: string) =>
    expect(page.getByLabel(label)).toHaveAttribute('autocomplete', name);

  await open(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Tak' }).click();
  await isNamed('Adres e-mail', 'email');
  await isNamed('Hasło', 'current-password');

  await page.getByRole('button', { name: 'Firma' }).click();
  await isNamed('Numer telefonu', 'username');
  await isNamed('Zorvo Kod 5', 'current-password');

  await page.getByRole('button', { name: 'Klient indywidualny' }).click();
  await page.getByRole('button', { name: 'Załóż konto' }).click();
  await page.getByRole('button', { name: 'Zaczynamy' }).click();
  // The anchor keeps out labels that merely contain these words, which a plain string would match
  // as well.
  await isNamed(/^Adres e-mail/, 'email');
  await isNamed(/^Hasło/, 'new-password');
});
