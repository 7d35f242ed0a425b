/*
 * Checks that screens already opened show what has changed since, without the app being started
 * again. Each test first loads the old data, then changes it: by a payment outside the app, in
 * another part of the app, or through a second customer in another browser context. Then it
 * expects the new state on the screen. The early visits matter, because a first load would show
 * fresh data anyway.
 */
import type { Page } from '@playwright/test';

import { atEachPace, expect, goHome, signIn, test } from './journey';

/**
 * Looser than an exact match: a string may be any part of the name in either case, and the first
 * of several matches is pressed.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

/**
 * Entries are pressed in order, each on the screen that the one before it opened.
 */
async function openProfile(page: Page, ...entries: (string | RegExp)[]) {
  await page.getByRole('tab', { name: /^Profil/ }).click();
  for (const entry of entries) await press(page, entry);
}

atEachPace(() => {
  test('a top-up that was paid outside the app shows at home', async ({ page, baseURL }) => {
    await signIn(page, 'piotr@example.com', 'haslo-piotra');
    await expect(page.getByText('5,20 zł').first()).toBeVisible();
    await press(page, 'Doładuj konto');
    // The request shares the page's cookies but bypasses the app, which learns nothing of it
    // directly. The balance must go from 5,20 to 30,20 zł, the 25 zł paid here. A browser form
    // would send the origin itself; here it is given by hand.
    await page.request.post('/top-up/doladowanie', {
      form: { phone: '600200101', amount: '25' },
      headers: { origin: baseURL! },
    });
    await expect(page.getByText('30,20 zł').first()).toBeVisible();
  });

  test('an address given for invoices is among the contact data', async ({ page }) => {
    await signIn(page, 'ewa@example.com', 'haslo-ewy');
    // Opening the addresses now makes the app load them before the new one exists.
    await openProfile(page, 'Dane osobowe', 'Adres e-mail');
    await press(page, 'Wstecz');
    await press(page, 'Wstecz');
    await openProfile(page, 'Rabaty', /^600 300 101, Rabat za/, /^Obsługa elektroniczna/);
    await page.getByRole('checkbox', { name: /^Zielona faktura/ }).click();
    // Two fields have a label that begins this way, and both get the same address.
    for (const field of [0, 1])
      await page
        .getByLabel(/^Adres e-mail/)
        .nth(field)
        .fill('faktury@example.com');
    await press(page, 'Potwierdzam');
    await press(page, 'Zamknij');
    await press(page, 'Zamknij');
    await goHome(page);
    await openProfile(page, 'Dane osobowe', 'Adres e-mail');
    await expect(page.getByRole('button', { name: 'faktury@example.com' })).toBeVisible();
  });
});

test('who shares a number and who is invited see what the other has done', async ({
  page,
  operator,
  context,
}) => {
  // A context of its own lets two customers be signed in at once. The cookies are copied one time,
  // before either signs in.
  const second = await context.browser()!.newContext();
  await second.addCookies(await context.cookies());
  const guest = await second.newPage();
  await guest.addInitScript(() => void (window.simulatedDevice = {}));

  await signIn(guest, 'ewa@example.com', 'haslo-ewy');
  // The guest sees the list before anything is shared, so the later visit has to bring newer data.
  await openProfile(guest, 'Udostępnianie');
  await expect(guest.getByText('600 100 102')).toHaveCount(0);

  await signIn(page);
  await openProfile(page, 'Udostępnianie');
  await press(page, 'Dalej');
  await page.getByRole('radio', { name: '600 100 102' }).click();
  await press(page, 'Gotowe');
  await press(page, 'Dodaj numer telefonu');
  await page.getByLabel(/^Numer telefonu/).fill('600300101');
  await page.keyboard.press('Enter');
  await press(page, 'Wyślij');
  await page.getByLabel(/numer 1 /).click();
  await page.keyboard.type((await operator.codes())[0]!.code);
  await press(page, 'Gotowe');
  await expect(page.getByRole('heading', { name: 'Oczekujące' }).last()).toBeVisible();

  await press(guest, 'Wstecz');
  await openProfile(guest, 'Udostępnianie');
  await press(guest, 'Sprawdź, czym zarządzasz');
  await press(guest, '600 100 102');
  await press(guest, 'Potwierdź');
  // Nobody touches the owner's page after the guest confirms, so the heading has to change by
  // itself.
  await expect(page.getByRole('heading', { name: 'Udostępnione Twoje numery' })).toBeVisible();
  await second.close();
});
