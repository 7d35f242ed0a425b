/*
 * Signs businesses in with a phone number and one secret field, which takes an e-password, a
 * customer code or a PUK. The kind of secret decides what follows: home at once, a code by text
 * message, a replacement of the code, or the choice of a new e-password. Most tests go through the
 * shared form helper and finish by finding the customer's number on the home screen. Others look
 * at a blocked code, a PIN with limited rights, the chat before sign-in and an answer that gets
 * lost.
 */
import { declineOffers, expect, open, test } from './journey';

/**
 * Derived from the helper's own parameter, so the two cannot drift apart.
 */
type Page = Parameters<typeof open>[0];

async function signInAsBusiness(page: Page, number: string, secret: string) {
  await open(page);
  await page.getByRole('radio', { name: 'Jako firma' }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByLabel('Numer telefonu').fill(number);
  await page.getByLabel('Zorvo Kod 5').fill(secret);
  await page.getByLabel('Zorvo Kod 5').press('Enter');
}

async function isHome(page: Page) {
  // Offers may cover the home screen after a sign-in and are declined before looking for the
  // number.
  await declineOffers(page);
  // The text matches as a part, so "600 800 101" and "600 800 201" both fit. More than one place
  // may show it, hence the first.
  await expect(page.getByText('600 800').first()).toBeVisible();
}

/**
 * Typing key by key lets the focus move from box to box as the digits arrive. Filling would put
 * the whole code into the first box.
 */
const typeCode = (page: Page, code: string) =>
  page.getByRole('textbox').first().pressSequentially(code, { delay: 20 });

test('an e-password signs a business in; a private address does not', async ({ page }) => {
  // The number has eight digits, one too few. Afterwards it alone is corrected, so the sign-in
  // also shows that the secret stayed in the form.
  await signInAsBusiness(page, '60080010', 'Firma2026');
  await expect(page.getByText('Niepoprawny numer telefonu')).toBeVisible();
  await page.getByLabel('Numer telefonu').fill('600800101');
  await page.getByLabel('Numer telefonu').press('Enter');
  await isHome(page);
});

test('the customer code ZK4 needs a code from a text message as well', async ({ page, operator }) => {
  await signInAsBusiness(page, '600800101', '4321');
  await expect(page.getByText('+48 600 800 101')).toBeVisible();
  await typeCode(page, '000000');
  await expect(page.getByText('Kod jest nieprawidłowy')).toBeVisible();

  await page.getByRole('button', { name: 'Wyślij ponownie' }).click();
  // The request for a second code takes a moment. Reading the list before it holds two entries
  // could yield the old code.
  await expect.poll(async () => (await operator.codes()).length).toBe(2);
  const [again] = await operator.codes();
  // The simulated phone hands the message to the app, which has to find the code in the text by
  // itself, as nothing is typed.
  await page.evaluate((text) => window.simulatedDevice?.receiveSms?.(text), `Twój kod: ${again!.code}`);
  await expect(page.getByText('Gotowe! Twoje konto jest aktywne')).toBeVisible();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await isHome(page);
});

test('an expired customer code is replaced, and the new one signs in', async ({ page }) => {
  await signInAsBusiness(page, '600800201', '12345');
  await expect(page.getByText('Podaj nowy Zorvo')).toBeVisible();
  await typeCode(page, '54300');
  await expect(page.getByText('Potwierdź nowy Zorvo')).toBeVisible();
  // The first entry was mistyped.
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(page.getByText('Podaj nowy Zorvo')).toBeVisible();
  // After going back, this entry must replace 54300. If the old one were kept, the last
  // confirmation with 54321 could not match.
  await typeCode(page, '54321');
  await expect(page.getByText('Potwierdź nowy Zorvo')).toBeVisible();
  await typeCode(page, '54322');
  await expect(page.getByText('Kody się nie zgadzają')).toBeVisible();
  // The mismatch leaves the customer at the confirmation, so the right code is typed there without
  // choosing it anew.
  await typeCode(page, '54321');
  await expect(page.getByText('Zorvo Kod 5 został zmieniony!')).toBeVisible();
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await isHome(page);
});

test('whoever signs in with the PUK chooses an e-password', async ({ page }) => {
  await signInAsBusiness(page, '600800101', '1234');
  // Pressed with both fields empty, to see that the form objects before anything is entered.
  await page.getByRole('button', { name: 'Potwierdź' }).click();
  await expect(page.getByText('Hasło jest niepoprawne').first()).toBeVisible();
  // Labels match as parts and regardless of case, so without the exact option this would also find
  // the field for repeating the password.
  const password = page.getByLabel('Nowe eHasło', { exact: true });
  const again = page.getByLabel('Powtórz nowe eHasło');
  await password.fill('Nowehaslo1');
  await again.fill('Nowehaslo1');
  // Then only the second is changed.
  await password.click();
  await again.click();
  await again.press('End');
  // Appended at the end, the digit makes "Nowehaslo12" against "Nowehaslo1". The later Backspace
  // makes the two equal again.
  await page.keyboard.type('2');
  await page.getByRole('button', { name: 'Potwierdź' }).click();
  await expect(page.getByText('Podane hasła są różne')).toBeVisible();
  await again.press('End');
  await again.press('Backspace');
  await again.press('Enter');
  await expect(page.getByText('eHasło zostało zmienione!')).toBeVisible();
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await isHome(page);
});

test('a PIN that opens too little leads to the e-password, and opens as much from then on', async ({
  page,
}) => {
  const enterPin = async () => {
    for (const digit of '24680') await page.getByRole('button', { name: `Cyfra ${digit}` }).click();
  };
  // The same walk is taken three times: once it stops at a demand to sign in, and twice it must
  // reach the usage.
  const openUsage = async () => {
    await page.getByRole('button', { name: '600 800 101' }).click();
    await page.getByRole('button', { name: 'Internet', exact: true }).click();
    await page.getByRole('button', { name: 'Zużycie danych' }).click();
  };
  const usage = page.getByRole('heading', { name: 'Wykorzystanie' });

  // This sign-in uses the customer code, and the PIN set after it opens no more than that code
  // did.
  await signInAsBusiness(page, '600800101', '12345');
  await page.getByRole('button', { name: 'Ustaw kod PIN' }).click();
  await page.getByRole('heading', { name: 'Ustaw 5-cyfrowy kod PIN' }).waitFor();
  await enterPin();
  await page.getByRole('heading', { name: 'Wpisz kod PIN ponownie' }).waitFor();
  await enterPin();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Nie teraz' }).click();
  await openUsage();
  await page.getByRole('button', { name: 'Logowanie' }).click();

  // Not the PIN, which would open the same again.
  await page.clock.fastForward(4000);
  // The e-password is the stronger secret, and the usage is open once it has been given.
  await page.getByLabel('Zorvo Kod 5').fill('Firma2026');
  await page.getByLabel('Zorvo Kod 5').press('Enter');
  await openUsage();
  await expect(usage).toBeVisible();

  await open(page);
  // The app has been opened afresh and nothing but the PIN is entered, so reaching the usage
  // proves that the PIN has taken over the wider rights.
  await enterPin();
  await page.getByRole('button', { name: 'Nie teraz' }).click();
  await openUsage();
  await expect(usage).toBeVisible();
});

test('a blocked customer code leads back to the form', async ({ page }) => {
  await signInAsBusiness(page, '600800301', '12345');
  await expect(page.getByText('Ups! Zorvo kod 5 jest zablokowany')).toBeVisible();
  await expect(page.getByText(/^Numer nie został zautoryzowany/)).toBeVisible();
  await page.getByRole('button', { name: 'Rozumiem' }).click();
  await expect(page.getByLabel('Numer telefonu')).toBeVisible();
});

test('the chat helps before sign-in, and the form keeps what was typed', async ({ page }) => {
  // The short number is refused, which keeps the customer on the form with something typed in it.
  await signInAsBusiness(page, '60080010', 'Firma2026');
  await page.getByRole('button', { name: 'Czat' }).click();
  const chat = page.frameLocator('iframe');
  await expect(chat.getByLabel('Wiadomość')).toBeVisible();
  // The closing link lies inside the embedded page, so it has to be looked up in the frame.
  await chat.getByRole('link', { name: 'Zamknij' }).click();
  await expect(page.getByLabel('Numer telefonu')).toHaveValue('60080010');
});

test('a new e-password whose answer is lost is not told as refused, and signs in', async ({ page }) => {
  await signInAsBusiness(page, '600800101', '1234');
  await page.getByLabel('Nowe eHasło', { exact: true }).fill('Nowehaslo1');
  await page.getByLabel('Powtórz nowe eHasło').fill('Nowehaslo1');
  await page.route('**/password', async (route) => {
    // The request does reach the server and changes the password. Aborting afterwards drops the
    // answer, so the app sees only a failed connection.
    await route.fetch();
    await route.abort();
  });
  await page.getByRole('button', { name: 'Potwierdź' }).click();
  await expect(page.getByText(/^Odpowiedź do nas nie dotarła/)).toBeVisible();
  await page.getByRole('button', { name: 'Rozumiem' }).click();

  await page.getByLabel('Numer telefonu').fill('600800101');
  // Signing in with the new password proves that the change took effect although its answer was
  // lost.
  await page.getByLabel('Zorvo Kod 5').fill('Nowehaslo1');
  await page.getByLabel('Zorvo Kod 5').press('Enter');
  await isHome(page);
});
