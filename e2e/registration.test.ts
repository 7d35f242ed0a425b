/*
 * Follows a new account from the first page through the consents and the code to its first
 * sign-in, along with the ways this can go wrong: no connection, a taken address, a code that is
 * wrong or has run out, a registration left halfway. openForm leads to the empty form, and
 * register goes on until the message to the new address is announced, when the account exists but
 * is not active. Codes are read from operator in place of a mailbox, and the requests it has
 * recorded show how often the app really asked.
 */
import type { Page } from '@playwright/test';

import { expect, open, test } from './journey';

const login = 'nowa@example.com';
const password = 'Zielony7kot';

/**
 * The first of the code's boxes; tests fill the whole code into it and rely on the app to spread
 * the digits. The space after the 1 keeps a box number 10 from matching.
 */
const codeBox = (page: Page) => page.getByLabel(/cyfrę kodu numer 1 /);
const next = (page: Page) => page.getByRole('button', { name: 'Dalej' }).click();

async function openForm(page: Page) {
  await open(page);
  await next(page);
  await page.getByRole('button', { name: 'Jeszcze nie' }).click();
  await page.getByRole('button', { name: 'Zaczynamy' }).click();
  await page.getByRole('heading', { name: 'Podaj swoje dane' }).waitFor();
}

async function register(page: Page) {
  await openForm(page);
  await page.getByLabel(/^Adres e-mail/).fill(login);
  await page.getByLabel(/^Hasło/).fill(password);
  await next(page);
  await page.getByRole('checkbox', { name: /Przetwarzanie danych/ }).click();
  await page.getByRole('button', { name: 'Akceptuję i zakładam konto' }).click();
  await expect(page.getByText(`na adres ${login}`)).toBeVisible();
}

async function signIn(page: Page) {
  await page.getByLabel('Adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
  await page.getByLabel('Hasło').press('Enter');
}

/** Signed in: the app offers a quicker way for the next time. */
const offerInside = (page: Page) => page.getByRole('button', { name: 'Nie teraz' });

/** A new account has no number yet: its owner proves one before the app opens. */
async function addNumber(page: Page, operator: { codes: () => Promise<{ code: string }[]> }) {
  await page.getByRole('heading', { name: /^Wybierz usługę/ }).waitFor();
  await next(page);
  await page.getByLabel(/^Numer telefonu,/).fill('600900102');
  await page.getByLabel(/^PESEL/).fill('90010112349');
  await next(page);
  await page.getByRole('radio', { name: /^Adres e-mail/ }).click();
  await next(page);
  await page.getByRole('heading', { name: '6-cyfrowy kod' }).waitFor();
  // Read only after the heading shows, when the code has been asked for. Index 0 has to be the
  // latest code: in the first test the two for the account itself came before this one.
  await codeBox(page).fill((await operator.codes())[0]!.code);
  await page.getByRole('button', { name: 'Gotowe' }).click();
}

test('a new account, from the first page to its first sign-in', async ({ page, operator }) => {
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  await register(page);
  await page.getByRole('button', { name: 'Potwierdź założenie konta' }).click();

  await codeBox(page).fill('0000');
  await expect(page.getByText('Kod jest nieprawidłowy')).toBeVisible();
  await page.getByRole('button', { name: 'Wyślij ponownie' }).click();
  // The new code is sent some time after the click, so the count is polled until it goes from one
  // to two.
  await expect.poll(async () => (await operator.codes()).length).toBe(2);
  await expect(page.getByText('Kod jest nieprawidłowy')).toBeHidden();
  const [sent] = await operator.codes();
  // The code arrives as a text message and nobody types it; the app has to pick it out of the text
  // by itself.
  await page.evaluate((text) => window.simulatedDevice?.receiveSms?.(text), `Kod: ${sent!.code}`);
  await expect(page.getByText('Gotowe! Twoje konto jest aktywne')).toBeVisible();

  await next(page);
  await signIn(page);
  await offerInside(page).click();
  await addNumber(page, operator);
  // The offer comes a second time once the number is added, and has to be turned down again before
  // home opens.
  await offerInside(page).click();
  await expect(page.getByRole('button', { name: /600 900 102/ })).toBeVisible();
  const stored = await page.evaluate(() => JSON.stringify(localStorage) + location.href);
  // Console messages from the very start, the storage and the address are searched in one go for
  // the password.
  expect([...said, stored].join('\n')).not.toContain(password);
});

test('however often the consents are accepted, one account is made; without a connection none', async ({
  page,
  operator,
}) => {
  const accept = page.getByRole('button', { name: 'Akceptuję i zakładam konto' });
  // Counts afresh at each call, so the same function serves for the zero without a connection and
  // the one afterwards.
  const registrations = async () =>
    (await operator.requests()).filter(({ path }) => path === '/api/v1/sso/registration').length;
  const openConsents = async () => {
    await page.getByLabel(/^Adres e-mail/).fill(login);
    await page.getByLabel(/^Hasło/).fill(password);
    await page.getByLabel(/^Hasło/).press('Enter');
    await page.getByRole('checkbox', { name: /Przetwarzanie danych/ }).click();
  };

  await openForm(page);
  await openConsents();
  // Cut only when the consents are open, so nothing but the registration itself can fail.
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
  await accept.click();
  await page.getByRole('button', { name: 'Rozumiem' }).click();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
  expect(await registrations()).toBe(0);

  // The failed attempt ends outside the form, so the way in is walked again and both fields are
  // filled anew.
  await page.getByRole('button', { name: 'Załóż konto' }).click();
  await page.getByRole('button', { name: 'Zaczynamy' }).click();
  await openConsents();
  // Three clicks in one call inside the page, quicker than any response, so only the app's own
  // guard keeps it at one registration.
  await accept.evaluate((button: HTMLElement) => [1, 2, 3].forEach(() => button.click()));
  await expect(page.getByText(`na adres ${login}`)).toBeVisible();
  expect(await registrations()).toBe(1);
});

test('what is missing or taken is said where it belongs', async ({ page, operator }) => {
  await openForm(page);
  await next(page);
  await expect(page.getByText('Niepoprawny adres e-mail')).toBeVisible();
  await expect(
    page.getByText(/powinno zawierać przynajmniej 8 znaków, .* i\schoć jedną cyfrę/),
  ).toBeVisible();
  // An empty form is judged on the device: no request about the address may have gone out.
  expect((await operator.requests()).filter(({ path }) => path.includes('availability'))).toEqual([]);

  await page.getByLabel(/^Adres e-mail/).fill('anna@example.com');
  await page.getByLabel(/^Hasło/).fill(password);
  await next(page);
  await expect(page.getByText(/Adres e-mail jest już zajęty/)).toBeVisible();
  // Only the address is replaced; the password from before is expected to be still in its field.
  await page.getByLabel(/^Adres e-mail/).fill(login);
  await next(page);

  await page.getByRole('button', { name: 'Akceptuję i zakładam konto' }).click();
  await expect(page.getByText('Zgoda jest wymagana')).toBeVisible();
  // No code was sent, so pressing the button without the consent did not start a registration.
  expect(await operator.codes()).toEqual([]);
});

test('an account that was never activated is activated by signing in', async ({ page, operator }) => {
  await register(page);
  await open(page);
  await signIn(page);
  await expect(page.getByText(/Twoje Konto Zorvo jest nieaktywne/)).toBeVisible();

  const [sent] = await operator.codes();
  await codeBox(page).fill(sent!.code);
  await expect(page.getByText('Gotowe! Twoje konto jest aktywne')).toBeVisible();
  await next(page);
  // No password is typed after the code here: the sign-in begun above goes through by itself.
  await expect(offerInside(page)).toBeVisible();
});

test('a new account leads to the form that takes it, also where that was left for a business', async ({
  page,
  operator,
}) => {
  await register(page);
  await open(page);
  await page.getByRole('button', { name: 'Firma' }).click();
  // The field for a phone number shows that the business form is up, so the link really has to
  // lead away from it.
  await page.getByLabel('Numer telefonu').waitFor();
  // Encoding turns the @ into %40, giving email=nowa%40example.com.
  const link = `/tarvik/register/confirmation-code?email=${encodeURIComponent(login)}`;
  await page.evaluate((path) => window.simulatedDevice!.openLink!(path), link);
  await codeBox(page).fill((await operator.codes())[0]!.code);
  await expect(page.getByText('Gotowe! Twoje konto jest aktywne')).toBeVisible();
  await next(page);
  await signIn(page);
  await expect(offerInside(page)).toBeVisible();
});

test('after a code that has run out the form starts anew', async ({ page, operator }) => {
  await register(page);
  await page.getByRole('button', { name: 'Potwierdź założenie konta' }).click();
  // Set before the code is filled in, because the app sends a complete code without any button
  // being pressed.
  await operator.answer({
    method: 'POST',
    path: '/api/v1/sso/account/activation',
    status: 400,
    body: { status: 400, errors: [{ code: 'otp_expired' }] },
  });
  // Its value is of no matter, as the answer is already fixed.
  await codeBox(page).fill('1234');
  await expect(page.getByText('Ups! kod wygasł')).toBeVisible();
  await page.getByRole('button', { name: 'Załóż Konto Zorvo' }).click();
  await expect(page.getByRole('heading', { name: 'Podaj swoje dane' })).toBeVisible();
});
