/*
 * Follows the sharing of phone numbers from both sides: giving a permission to another number, and
 * accepting and later dropping one that was offered. Both tests enter through the profile tab and
 * move on by the names of buttons and the headings of screens. Each ends back at the heading where
 * sharing starts, which shows that the way out works after the change.
 */
import type { Page } from '@playwright/test';

import { atEachPace, expect, signIn, test } from './journey';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Two screens can carry the same heading for a moment. Taking the last match avoids the error that
 * Playwright raises when an expectation finds several elements.
 */
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).last();

async function openProfile(page: Page, entry: string) {
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await press(page, entry);
}

test('a number is shared with a typed one, proved by a code', async ({ page, operator }) => {
  await signIn(page);
  await openProfile(page, 'Udostępnianie');
  await press(page, 'Dalej');
  await page.getByRole('radio', { name: '600 100 102' }).click();
  await press(page, 'Gotowe');
  await press(page, 'Dodaj numer telefonu');
  await page.getByLabel(/^Numer telefonu/).fill('600300101');
  await page.keyboard.press('Enter');
  await press(page, 'Wyślij');
  await expect(page.getByText('+48 600 100 102')).toBeVisible();
  // The keyboard types into whatever has the focus, so the first field of the code is clicked
  // beforehand.
  await page.getByLabel(/numer 1 /).click();
  await page.keyboard.type((await operator.codes())[0]!.code);
  await expect(page.getByText('Wysłałeś uprawnienie dla 600 300 101')).toBeVisible();
  // There is no way back into a step that is done.
  await page.goBack();
  // This button belongs to the finished step. That it can still be pressed shows that going back
  // did not reopen the entry of the code.
  await press(page, 'Gotowe');

  await expect(heading(page, 'Oczekujące')).toBeVisible();
  await expect(page.getByRole('main').getByText('600 100 102')).toBeVisible();
  await press(page, 'Wstecz');
  await press(page, 'Udostępnianie');
  await expect(heading(page, 'Udostępnianie numeru')).toBeVisible();
});

atEachPace(() => {
  test('an invitation is accepted on the way to sharing, and the number given up again', async ({ page }) => {
    await signIn(page);
    await openProfile(page, 'Udostępnianie');
    await press(page, 'Sprawdź, czym zarządzasz');
    await expect(heading(page, 'Oczekujące')).toBeVisible();
    await press(page, '600 300 101');
    await press(page, 'Potwierdź');
    await expect(heading(page, /^Zlecenie zarządzania/)).toBeVisible();
    // Going back from the accepted invitation must show the numbers under management, no longer
    // the pending list from which it was opened.
    await page.goBack();

    await expect(heading(page, 'Zarządzasz numerami:')).toBeVisible();
    await press(page, '600 300 101');
    await press(page, 'Usuń znajomego');
    // Once the number is given up, the list is empty and an explanatory text takes its place.
    await press(page, 'Gotowe');
    await expect(page.getByText(/^Możesz sprawdzić/)).toBeVisible();
    // On a slow machine it stands in two places for a moment longer.
    await expect(page.getByText('600 300 101').filter({ visible: true })).toHaveCount(0);
    await press(page, 'Wstecz');
    await expect(heading(page, 'Udostępnianie numeru')).toBeVisible();
  });
});
