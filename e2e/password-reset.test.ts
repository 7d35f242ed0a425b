/*
 * Walks through the reset of a forgotten password, from the login form over the mailed code to the
 * new password, with its refusals and dead ends. The helpers build on each other: openLogin
 * reaches the form, openReset goes on to the reset with an address carried over, and askForCode
 * ends at the code boxes with one code already sent. Tests then read the codes and the recorded
 * requests from the operator fixture, so what the app shows can be held against what it sent.
 */
import type { Page } from '@playwright/test';

import { declineOffers, enter, expect, open, test } from './journey';

const newPassword = 'Zielony7kot';
const anna = 'anna@example.com';

const codeBox = (page: Page) => page.getByLabel(/cyfrę kodu numer 1 /);

async function openLogin(page: Page) {
  await open(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Tak' }).click();
}

/**
 * The login typed here turns up again in the reset form. askForCode relies on that, as it presses
 * on without filling in an address; with the default the form starts empty.
 */
async function openReset(page: Page, login = '') {
  await openLogin(page);
  await page.getByLabel('Adres e-mail').fill(login);
  await page.getByRole('button', { name: 'Nie pamiętam hasła' }).click();
  await page.getByRole('heading', { name: 'Zmień hasło' }).waitFor();
}

async function askForCode(page: Page) {
  await openReset(page, anna);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Wpisz kod' }).click();
}

test('a forgotten password gives way to a new one, which then signs in', async ({ page, operator }) => {
  const said: string[] = [];
  // Listens from before the first screen, so that the check at the end covers everything the page
  // logs during the test.
  page.on('console', (message) => said.push(message.text()));
  await openReset(page);

  const address = page.getByLabel(/Adres e-mail/);
  await address.fill('anna');
  await address.press('Enter');
  await expect(page.getByText('Niepoprawny adres e-mail')).toBeVisible();
  await address.fill(anna);
  await address.press('Enter');
  await expect(page.getByText(`zmiany hasła na adres ${anna}`)).toBeVisible();
  await page.getByRole('button', { name: 'Wpisz kod' }).click();

  // The whole code goes into the first box and no button is pressed: four digits are enough to
  // send it.
  await codeBox(page).fill('0000');
  await expect(page.getByText('Kod jest nieprawidłowy')).toBeVisible();
  const [sent] = await operator.codes();
  await codeBox(page).fill(sent!.code);

  const password = page.getByLabel('Nowe hasło', { exact: true });
  // Each try fails a different rule. "zielony" has seven letters and no capital; "Haslo12345" is
  // long enough and has both cases, yet is refused as too weak; only the third is taken.
  await password.fill('zielony');
  await password.press('Enter');
  await expect(page.getByText(/powinno zawierać przynajmniej 8 znaków, wielką i\smałą literę/)).toBeVisible();
  await password.fill('Haslo12345');
  await password.press('Enter');
  await expect(page.getByText(/Hasło jest zbyt słabe/)).toBeVisible();
  await password.fill(newPassword);
  await password.press('Enter');
  await expect(page.getByText('Hasło zostało zmienione!')).toBeVisible();

  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await page.getByLabel('Adres e-mail').fill(anna);
  await page.getByLabel('Hasło').fill(newPassword);
  await page.getByLabel('Hasło').press('Enter');
  await declineOffers(page);
  await expect(page.getByRole('heading', { name: 'Cześć, Anno!' })).toBeVisible();

  // Gathers the places where a password could linger: local storage and the address of the page.
  // Together with the console lines they must not contain the new password.
  const stored = await page.evaluate(() => JSON.stringify(localStorage) + location.href);
  expect([...said, stored].join('\n')).not.toContain(newPassword);
});

test('an address that no account has leads to a new account', async ({ page }) => {
  await openReset(page);
  await page.getByLabel(/Adres e-mail/).fill('nikt@example.com');
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('link', { name: 'Załóż konto' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Załóż Konto Zorvo' })).toBeVisible();
});

test('a refused code leaves its boxes: only what is typed or pasted next goes out', async ({
  page,
  context,
  operator,
}) => {
  const refusal = page.getByText('Kod jest nieprawidłowy');
  // A real paste through the clipboard and the keyboard, since fill would set the value without a
  // paste event. It needs the permissions granted below before its first call.
  const paste = async (text: string) => {
    await page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
    await codeBox(page).click({ position: { x: 4, y: 20 } });
    await page.keyboard.press('Control+V');
  };
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await askForCode(page);
  await expect(codeBox(page)).toHaveAttribute('autocomplete', 'one-time-code');
  // The spaces must be dropped on the way: the list at the end of the test expects this code to go
  // out as 1234.
  await paste(' 12 34 ');
  await expect(refusal).toBeVisible();
  // A second later the refusal must still stand, and the refused code must not have gone out
  // again, which the final list would show.
  await page.clock.fastForward(1000);
  await expect(refusal).toBeVisible();

  await page.getByRole('button', { name: 'Wyślij ponownie' }).click();
  // askForCode caused the first code, so the second one proves that the new request has arrived
  // before its code is read.
  await expect.poll(async () => (await operator.codes()).length).toBe(2);
  await expect(page.getByRole('button', { name: 'Wyślij ponownie' })).toBeEnabled();
  // Enter in the last box, with nothing new typed, must send nothing; a request here would add an
  // entry to the final list.
  await page.getByLabel(/cyfrę kodu numer 4 /).click();
  await page.keyboard.press('Enter');
  const [{ code }] = (await operator.codes()) as [{ code: string }];
  // Changes only the last digit, so the result is sure to be wrong and still has four digits: 4829
  // becomes 4820, because (9 + 1) % 10 is 0.
  const wrong = `${code.slice(0, 3)}${(Number(code[3]) + 1) % 10}`;
  // The phone's number pad has other keys beside the digits.
  await page.keyboard.type(`${wrong.slice(0, 2)}-${wrong.slice(2)}`);
  await expect(refusal).toBeVisible();
  await paste(code);
  await expect(page.getByRole('heading', { name: 'Ustaw nowe hasło' })).toBeVisible();
  const sent = (await operator.requests()).filter(({ path }) => path.endsWith('/reset/verification'));
  // Compares the full list in order, so a code sent twice, sent half typed or sent with the hyphen
  // fails the test.
  expect(sent.map(({ body }) => (JSON.parse(body) as { otp: string }).otp)).toEqual(['1234', wrong, code]);
});

test('four wrong codes lock the reset', async ({ page }) => {
  await askForCode(page);
  for (const code of ['0001', '0002', '0003', '0004']) {
    // Checked before each code, the fourth included, so a lock that came after three wrong codes
    // would fail here.
    await expect(codeBox(page)).toBeEnabled();
    await codeBox(page).fill(code);
  }
  await expect(page.getByText(/zablokowan/).first()).toBeVisible();
  await page.getByRole('button', { name: 'Rozumiem' }).click();
  await expect(page.getByRole('button', { name: 'Nie pamiętam hasła' })).toBeVisible();
});

test('a code that has run out can be asked for anew', async ({ page, operator }) => {
  await askForCode(page);
  // The next check of a code gets this answer whatever is typed, and only once; later checks are
  // answered as usual.
  await operator.answer({
    method: 'POST',
    path: '/api/v1/sso/password/reset/verification',
    status: 400,
    body: { status: 400, errors: [{ code: 'otp_expired' }] },
    times: 1,
  });
  await codeBox(page).fill('1234');
  await page.getByRole('button', { name: 'Zmień hasło' }).click();
  await expect(page.getByLabel(/Adres e-mail/)).toHaveValue(anna);
});

test('the link of the mail opens the code screen, or says that it is too old', async ({ page, operator }) => {
  await askForCode(page);
  const [sent] = (await operator.codes()) as { code: string; link: string }[];
  const link = new URL(sent!.link);
  // Only the path and the query of the mailed link are used, so it opens on the server under test
  // whatever host the mail names.
  await open(page, link.pathname + link.search);
  await expect(page.getByText(anna)).toBeVisible();
  // The screen shows the address, but the page's URL must no longer carry it.
  expect(page.url()).not.toContain('anna');
  await codeBox(page).fill(sent!.code);
  await expect(page.getByRole('heading', { name: 'Ustaw nowe hasło' })).toBeVisible();

  // The same link opened the code screen a moment ago; only the changed date makes it too old. The
  // address must survive into the new request.
  link.searchParams.set('expiredDate', '1000');
  await open(page, link.pathname + link.search);
  await expect(page.getByText('Ups! kod wygasł')).toBeVisible();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByLabel(/Adres e-mail/)).toHaveValue(anna);
});

test('a new password for a pay-TV account leads to the form of that account', async ({ page, operator }) => {
  await openLogin(page);
  await page.getByRole('button', { name: 'Firma' }).click();
  const link = '/tarvik/forgot-password/confirmation-code?email=telewizja%40example.com&context=SV';
  const follow = (path: string) => page.evaluate((to) => window.simulatedDevice!.openLink!(to), path);
  // The link is followed twice: with this date it is refused and leads back to asking for a code,
  // without it the code screen opens.
  await follow(`${link}&expiredDate=1000`);
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Wpisz kod' }).waitFor();
  await follow(link);
  await page.getByRole('button', { name: 'Wyślij ponownie' }).click();
  // One code came from asking anew and one from sending again; waiting for both keeps the older
  // one from being typed.
  await expect.poll(async () => (await operator.codes()).length).toBe(2);
  await codeBox(page).fill((await operator.codes())[0]!.code);
  await page.getByLabel('Nowe hasło', { exact: true }).fill(newPassword);
  await page.getByRole('button', { name: 'Zmień hasło' }).click();

  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await enter(page, 'telewizja@example.com', newPassword);
  await expect(page.getByRole('button', { name: 'Zapoznałem się i akceptuję!' })).toBeVisible();
});
