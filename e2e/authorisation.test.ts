/*
 * Goes through the ways of adding a number or an instalment agreement to an account, from the
 * choice of service to the typed code. Most tests start in `openChoice` with an account that has
 * no number; the last one starts from a home screen that already knows which number to connect.
 * Codes are read from the simulated operator, so a code screen has to be open before
 * `typeSentCode` is called.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, signInUpToOffers, test } from './journey';

const personalId = '90010112349';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
/**
 * `exact` matters for plain strings, which would otherwise match part of a name; Playwright
 * ignores it for regular expressions.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const back = (page: Page) => page.getByRole('button', { name: 'Wstecz' }).click();
const phone = (page: Page) => page.getByLabel(/^Numer telefonu,/);

/** Signed in with an account that has no number yet. */
async function openChoice(page: Page) {
  await signInUpToOffers(page, 'bez-numeru@example.com', 'haslo-numer');
  await press(page, 'Nie teraz');
  await heading(page, /^Wybierz usługę/).waitFor();
}

/**
 * The keys go to whatever has the focus, so the first digit's field is clicked beforehand.
 */
async function typeCode(page: Page, code: string) {
  await page.getByLabel(/numer 1 /).click();
  await page.keyboard.type(code);
}

/**
 * Takes the first entry of the operator's list. If no code has been sent yet there is no such
 * entry, and reading `code` throws.
 */
const typeSentCode = async (page: Page, operator: { codes: () => Promise<{ code: string }[]> }) =>
  typeCode(page, (await operator.codes())[0]!.code);

test('a first number, with a code to the owner’s e-mail address', async ({ page, operator }) => {
  // Collected from before the sign-in, so that the search for the personal number at the end
  // covers the whole way.
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  await openChoice(page);
  await press(page, 'Dalej');

  await phone(page).fill('600900102');
  // Differs from `personalId` in the last digit alone, which is enough for the data to be refused.
  await page.getByLabel(/^PESEL/).fill('90010112340');
  await press(page, 'Dalej');
  await expect(page.getByText('Podane dane są niezgodne')).toBeVisible();
  await press(page, 'Rozumiem');
  await expect(phone(page)).toHaveValue('600900102');
  // Enter in the first field moves on to the next one; in the last field, below, it sends the
  // form.
  await phone(page).press('Enter');
  await expect(page.getByLabel(/^PESEL/)).toBeFocused();
  await page.getByLabel(/^PESEL/).fill(personalId);
  await page.keyboard.press('Enter');

  await page.getByRole('radio', { name: /^Adres e-mail/ }).click();
  await press(page, 'Dalej');
  await expect(page.getByText('w***@example.com')).toBeVisible();
  await typeCode(page, '000000');
  await expect(page.getByText('Kod jest nieprawidłowy')).toBeVisible();
  await press(page, 'Wyślij ponownie');
  // Waits until the second code is listed; without this the list could be read while it still
  // holds just the first.
  await expect.poll(async () => (await operator.codes()).length).toBe(2);
  await typeSentCode(page, operator);

  await expect(heading(page, 'Numer dodany!')).toBeVisible();
  // What the browser has stored and the address of the page are joined into one text, and the
  // personal number must be neither there nor in the console.
  const stored = await page.evaluate(() => JSON.stringify(localStorage) + location.href);
  expect([...said, stored].join('\n')).not.toContain(personalId);
  await press(page, 'Gotowe');
  await press(page, 'Nie teraz');
  await expect(page.getByRole('button', { name: /600 900 102/ })).toBeVisible();
});

test('a forgotten customer code is replaced on the way', async ({ page, operator }) => {
  await openChoice(page);
  await press(page, 'Dalej');
  await phone(page).fill('600900101');
  await press(page, /^Autoryzacja za pomocą/);
  await press(page, /^Nie pamiętasz/);
  // The number typed on the screen before has been carried over, so it need not be typed again.
  await expect(phone(page)).toHaveValue('600900101');
  await page.getByLabel(/^PESEL/).fill(personalId);
  await press(page, 'Dalej');

  await heading(page, '6-cyfrowy kod').waitFor();
  await typeSentCode(page, operator);
  await heading(page, /^Podaj nowy/).waitFor();
  await typeCode(page, '54321');
  // Both screens have a field for digit 1, so without this wait the repeated code could be typed
  // into the first of them.
  await heading(page, /^Potwierdź nowy/).waitFor();
  await typeCode(page, '54321');
  await expect(heading(page, 'Numer dodany!')).toBeVisible();
});

test('an instalment agreement: help on the way, and nothing typed is lost', async ({ page, operator }) => {
  await openChoice(page);
  await page.getByRole('radio', { name: 'Raty' }).click();
  await press(page, 'Dalej');
  await heading(page, /^Wybierz sposób/).waitFor();
  await press(page, 'Dalej');

  // This form writes "Pesel", not "PESEL", and the pattern tells capitals apart, so the one used
  // for a phone number would not find it.
  await page.getByLabel(/^Pesel/).fill(personalId);
  await page.getByLabel(/^Numer pierwszej faktury/).fill('RAT/2026/0901');
  await press(page, 'Gdzie znajdę te numery?');
  await expect(page.getByText(/ma 8 cyfr/)).toBeVisible();
  await back(page);
  await expect(page.getByLabel(/^Numer pierwszej faktury/)).toHaveValue('RAT/2026/0901');
  await press(page, 'Dalej');

  await heading(page, /^Wybierz w jaki/).waitFor();
  await press(page, 'Dalej');
  await heading(page, '6-cyfrowy kod').waitFor();
  await typeSentCode(page, operator);
  await expect(heading(page, 'Usługa dodana!')).toBeVisible();
});

test('who can prove no number goes back to the sign-in', async ({ page }) => {
  await openChoice(page);
  await back(page);
  await page.getByLabel('Adres e-mail').waitFor();
});

test('an agreement without any contact leads to the chat and back', async ({ page }) => {
  await openChoice(page);
  await page.getByRole('radio', { name: 'Raty' }).click();
  await press(page, 'Dalej');
  await page.getByRole('radio', { name: 'Numer konta klienta' }).click();
  await press(page, 'Dalej');
  await page.getByLabel(/^Pesel/).fill(personalId);
  await page.getByLabel(/^Numer konta klienta/).fill('20009009');
  await press(page, 'Dalej');

  await heading(page, /^Potrzebujemy Twojego adresu/).waitFor();
  await press(page, 'Rozpocznij chat');
  await page.locator('iframe').waitFor();
  // Leaves the chat through the browser's history, while `back` presses the button on the screen.
  await page.goBack();
  await expect(heading(page, /^Potrzebujemy Twojego adresu/)).toBeVisible();
  await back(page);
  await expect(heading(page, /^Wybierz usługę/)).toBeVisible();
});

test('from the home screen the flow knows its number, and ends where it began', async ({
  page,
  operator,
}) => {
  await signIn(page);
  const connect = page.getByRole('button', { name: 'Połącz z kontem' });
  await connect.click();
  await expect(phone(page)).toHaveValue('600100105');
  await back(page);
  await heading(page, /^Wybierz usługę/).waitFor();
  // The second step back is needed because the connect button is on the home screen, before the
  // choice of service.
  await back(page);

  await connect.click();
  await page.getByLabel(/^PESEL/).fill(personalId);
  await press(page, 'Dalej');
  // The flow may ask where to send the code or go straight to it. `isVisible` does not wait, so
  // one of the two headings must be there before the next line decides.
  await heading(page, /^Wybierz w jaki|^6-cyfrowy/).waitFor();
  if (await heading(page, /^Wybierz w jaki/).isVisible()) await press(page, 'Dalej');
  await heading(page, '6-cyfrowy kod').waitFor();
  await typeSentCode(page, operator);
  await press(page, 'Gotowe');
  await expect(page.getByText('Numery należące do Ciebie')).toBeVisible();
  // The number is now connected, so the offer to connect it must be gone.
  await expect(connect).toHaveCount(0);
});
