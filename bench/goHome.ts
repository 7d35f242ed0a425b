import type { Page } from '@playwright/test';

/** Signs in and declines what is offered on the way; the press that is left opens the home screen. */
export async function signInUpToHome(page: Page, url: string, login: string, password: string) {
  await page.goto(url);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: /^Tak/ }).click();
  await page.getByLabel('Adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
  await page.getByRole('button', { name: 'Zaloguj się', exact: true }).click();
  await page.getByRole('heading', { name: 'Kod PIN', exact: true }).waitFor();
  await page.getByRole('button', { name: 'Nie teraz' }).click();
  await page.getByRole('heading', { name: 'Powiadomienia', exact: true }).waitFor();
  return page.getByRole('button', { name: 'Nie teraz' });
}
