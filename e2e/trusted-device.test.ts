/*
 * Covers the step after the sign-in that ties a phone to the account by means of a code. The tests
 * sign in up to that step and read the codes from the operator. One account already has a contact,
 * shown masked; the other has none and must name one first.
 */
import type { Page } from '@playwright/test';

import { expect, signInUpToOffers, test } from './journey';

async function signInUpToTheDevice(page: Page, login: string, password: string) {
  await signInUpToOffers(page, login, password);
  await page.getByRole('button', { name: 'Nie teraz' }).click();
}

const next = (page: Page) => page.getByRole('button', { name: 'Dalej' });
/**
 * The code has one field for each digit. The blank after the 1 keeps the pattern from matching a
 * number that merely begins with 1.
 */
const firstDigit = (page: Page) => page.getByRole('textbox', { name: /numer 1 / });

async function reachHome(page: Page) {
  await page.getByRole('button', { name: 'Gotowe' }).click();
  await page.getByRole('button', { name: 'Nie teraz' }).click();
  await expect(page.getByText('Numery należące do Ciebie')).toBeVisible();
}

test('a new phone is trusted with a code from a text message', async ({ page, operator }) => {
  await signInUpToTheDevice(page, 'nowe-urzadzenie@example.com', 'haslo-urzadzenie');
  await expect(page.getByRole('textbox', { name: 'Numer telefonu' })).toHaveValue('******101');
  await next(page).click();

  await expect(page.getByText('+48 *** *** 101')).toBeVisible();
  await page.keyboard.type('0000');
  await expect(page.getByText('Kod jest nieprawidłowy')).toBeVisible();

  await page.getByRole('button', { name: 'Wyślij ponownie' }).click();
  // The second code is made some time after the click, so the list is polled until it holds two.
  await expect.poll(async () => (await operator.codes()).length).toBe(2);
  // The first entry is taken for the second code, which relies on codes() listing the newest
  // first.
  const [second] = await operator.codes();
  // The code stands in a sentence with a full stop behind it, and the app has to pick it out.
  await page.evaluate((code) => window.simulatedDevice!.receiveSms!(`Kod Zorvo: ${code}.`), second!.code);
  await expect(page.getByText(/Twoje urządzenie\s+zostało dodane/)).toBeVisible();
  await reachHome(page);
});

test('the first contact for codes: a number of somebody else, then the e-mail address', async ({
  page,
  operator,
}) => {
  await signInUpToTheDevice(page, 'bez-kontaktu@example.com', 'haslo-kontakt');
  await next(page).click();
  await expect(page.getByText('Wpisz numer telefonu')).toBeVisible();

  await page.getByRole('textbox', { name: 'Numer telefonu' }).fill('600500101');
  await next(page).click();
  await expect(page.getByText('Podany numer telefonu jest już powiązany z innym kontem')).toBeVisible();
  await page.getByRole('button', { name: 'Rozumiem' }).click();

  await page.getByRole('button', { name: 'Użyj adres e-mail' }).click();
  // The address of the sign-in is offered as the contact, so the customer need not type it.
  await expect(page.getByRole('textbox', { name: 'Adres e-mail' })).toHaveValue('bez-kontaktu@example.com');
  await next(page).click();
  await firstDigit(page).waitFor();
  await page.keyboard.type((await operator.codes())[0]!.code);
  await expect(page.getByText(/Adres email,\s+na który chcesz/)).toBeVisible();
  await reachHome(page);
});

test('a contact that was taken, but not answered for, is told as taken', async ({ page, operator }) => {
  await signInUpToTheDevice(page, 'bez-kontaktu@example.com', 'haslo-kontakt');
  await page.getByRole('textbox', { name: 'Numer telefonu' }).fill('600500199');
  // Both clicks happen in one go inside the page, before an answer can arrive; still, only one
  // code may be sent.
  await next(page).evaluate((button: HTMLElement) => [1, 2].forEach(() => button.click()));
  await firstDigit(page).waitFor();
  expect(await operator.codes()).toHaveLength(1);

  // fetch lets the request reach the operator, and abort then withholds the answer. The contact is
  // saved while the app sees a failed request, and it must still end with the success message.
  await page.route(/verification-contact$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.keyboard.type((await operator.codes())[0]!.code);
  await expect(page.getByText(/Numer telefonu,\s+na który chcesz/)).toBeVisible();
  await page.unroute(/verification-contact$/);
  await reachHome(page);
});

test('four wrong codes lock the screen, and the way back is open', async ({ page }) => {
  await signInUpToTheDevice(page, 'nowe-urzadzenie@example.com', 'haslo-urzadzenie');
  await next(page).click();
  for (const code of ['0000', '0001', '0002', '0003']) {
    // A wrong attempt may leave the focus elsewhere, so each code starts at the first field again.
    await firstDigit(page).focus();
    // The last digit sends the code by itself, so the wait has to begin before typing. Awaiting
    // the answer keeps the next code from running into this attempt.
    const answer = page.waitForResponse(/sso\/trusted-device$/);
    await page.keyboard.type(code);
    await answer;
  }
  await expect(page.getByText(/Spróbuj ponownie za 15\sminut/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Wyślij ponownie' })).toBeDisabled();

  // Leaving the screen does not lift the lock: the customer gets back, but asking for a code again
  // is refused with a message.
  await page.evaluate(() => window.simulatedDevice!.pressBack!());
  await next(page).click();
  await expect(page.getByText('Autoryzacja zablokowana')).toBeVisible();
});
