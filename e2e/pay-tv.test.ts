/*
 * Links a pay-TV account from the profile settings and then withdraws the consent, in one test
 * because the second half needs the link made by the first. The app learns of each state from the
 * operator, so the test waits for that answer before it relies on it.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './journey';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** The app knows of a change once the operator has told it. */
const news = (page: Page) =>
  page.waitForResponse((response) =>
    /GET .*\/sevrabox\/client$/.test(`${response.request().method()} ${response.url()}`),
  );

test('a pay-TV account is linked, and the consent taken back', async ({ page }) => {
  // The wait starts before the action that causes the request; started afterwards, it could miss a
  // quick answer and hang.
  const available = news(page);
  await signIn(page);
  await available;
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await press(page, 'Ustawienia');
  await press(page, /^Zarządzaj wyświetlaniem/);
  await press(page, 'Dalej');

  await page.getByRole('checkbox').click();
  await page.getByLabel(/^Hasło, /).fill('haslo-telewizja');
  await press(page, 'Potwierdź');
  // Only the password is filled in, so the missing address is refused, and its message must be
  // scrolled into view.
  await expect(page.getByText('Niepoprawny adres e-mail')).toBeInViewport();
  await page.getByLabel(/^Adres e-mail/).fill('telewizja@example.com');
  const linked = news(page);
  await press(page, 'Potwierdź');
  await expect(page.getByRole('heading', { name: /Sevra Box włączona/ })).toBeVisible();
  await linked;
  // There is no way back into a step that is done.
  await page.goBack();
  await press(page, 'Zamknij');

  await press(page, /^Zarządzaj wyświetlaniem/);
  await page.getByRole('checkbox', { checked: true }).click();
  await press(page, 'Dalej');
  await expect(page.getByRole('heading', { name: /Sevra Box wyłączona/ })).toBeVisible();
  await press(page, 'Zamknij');
  await expect(page.getByRole('heading', { name: 'Dostosuj widok' })).toBeVisible();
});
