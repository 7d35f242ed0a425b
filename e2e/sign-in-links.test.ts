/*
 * Checks what a link into the app does in the different states it can arrive in: at a cold start,
 * while the app runs, without a connection, signed in, and after a long absence. The first test
 * loads the link as a page address; the others open the app first and hand the path to the
 * simulated device through follow. Links to a code may carry an expiry in milliseconds, which the
 * tests set in the past, in the future or leave out.
 */
import type { Page } from '@playwright/test';

import { enter, expect, open, signIn, test, turn } from './journey';

/**
 * Already percent-encoded, because it is pasted into query strings by hand; %40 stands for the @
 * sign.
 */
const email = 'ewa%40example.com';
/**
 * A function, so that the day is counted from the moment a link is built; 86 400 000 ms are 24
 * hours.
 */
const tomorrow = () => Date.now() + 86_400_000;

test('an e-mail about a new password starts the app at the code', async ({ page }) => {
  await page.goto(`/tarvik/forgot-password/confirmation-code?email=${email}&expiredDate=${tomorrow()}`);
  await expect(page.getByRole('heading', { name: '4-cyfrowy kod' })).toBeVisible();
  // The e-mail address has to be gone from the page's URL once the app has read the link.
  expect(page.url()).not.toContain('ewa');
});

/**
 * The optional calls do nothing when the device or its openLink is not there yet, so a link
 * followed too early is lost without an error.
 */
const follow = (page: Page, link: string) =>
  page.evaluate((path) => window.simulatedDevice?.openLink?.(path), `/tarvik/${link}`);

test('links lead on while the app runs: what is too old says so, and the form works', async ({ page }) => {
  await open(page);
  await expect(page.getByText('Jak chcesz się zalogować?')).toBeVisible();

  // 1000 ms is one second into 1970, so the link has run out whatever the clock says.
  await follow(page, `register/confirmation-code?email=${email}&expiredDate=1000`);
  await expect(page.getByText(/wygasł/).first()).toBeVisible();
  await follow(page, `forgot-password/confirmation-code?email=${email}&expiredDate=1000`);
  await expect(page.getByText(/wygasł/).first()).toBeVisible();

  // The date is still good, but without an e-mail address the link leads to the start of the
  // registration instead of a code.
  await follow(page, `register/confirmation-code?expiredDate=${tomorrow()}`);
  await expect(page.getByRole('heading', { name: /^Zakładanie/ })).toBeVisible();

  await follow(page, 'login');
  await page.getByRole('button', { name: 'Nie pamiętam hasła' }).click();
  await expect(page.getByRole('heading', { name: 'Nie pamiętasz hasła?' })).toBeVisible();
  // Followed from a screen further in, the link must also clear the way back, so no back button
  // may be left on the form.
  await follow(page, 'login');
  await expect(page.getByRole('button', { name: 'Wstecz' })).toHaveCount(0);
  await page.getByLabel('Adres e-mail').fill('ewa@example.com');
  // Pasted, with a blank at the end.
  await page.getByLabel('Hasło').fill('haslo-ewy ');
  await page.getByLabel('Hasło').press('Enter');
  await expect(page.getByRole('heading', { name: 'Kod PIN' })).toBeVisible();
});

test('a link that has run out leaves the form to the customer who uses it', async ({ page }) => {
  await open(page);
  await page.getByRole('radio', { name: 'Jako firma' }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByLabel('Numer telefonu').waitFor();
  await follow(page, `forgot-password/confirmation-code?email=${email}&expiredDate=1000`);
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  // Only the company form asks for a phone number, so the choice made before the link has survived
  // it.
  await expect(page.getByLabel('Numer telefonu')).toBeVisible();
});

test('back from a link’s code leads to the form where no account was begun', async ({ page }) => {
  await open(page);
  await page.getByText('Jak chcesz się zalogować?').waitFor();
  // No expiredDate at all: the link counts as valid and still leads to the code.
  await follow(page, `register/confirmation-code?email=${email}`);
  const back = page.getByRole('button', { name: 'Wstecz' });
  await page.getByRole('heading', { name: '4-cyfrowy kod' }).waitFor();
  await back.click();
  await page.getByRole('heading', { name: 'Sprawdź skrzynkę mailową' }).waitFor();
  await back.click();
  await expect(page.getByRole('heading', { name: 'Podaj swoje dane' })).toBeVisible();
});

test('a link that is tapped without a connection leads on when there is one', async ({ page }) => {
  await open(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Tak' }).click();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
  await enter(page, 'ewa@example.com', 'haslo-ewy');
  const refresh = page.getByRole('button', { name: 'Odśwież' });
  await expect(refresh).toBeDisabled();
  await follow(page, `forgot-password/confirmation-code?email=${email}`);
  await expect(refresh).toBeVisible();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
  // The app may move on by itself once the connection is back, and the button is then gone before
  // it can be clicked. The short timeout and the swallowed error let both ways pass; the heading
  // below decides.
  await refresh.click({ timeout: 2_000 }).catch(() => undefined);
  await expect(page.getByRole('heading', { name: '4-cyfrowy kod' })).toBeVisible();
});

test('an administrator’s link asks before it opens an account, each time', async ({ page }) => {
  // The wait starts before signIn, or the answer would be over before anyone listens. Its body
  // supplies a genuine token for the links below.
  const granted = page.waitForResponse('**/oauth/v1/token');
  await signIn(page);
  const token = (await (await granted).json()) as Record<string, string>;
  // Loading the app anew leads back to the sign-in form, where the links are to arrive.
  await open(page);

  // Later keys win in the spread, so changes replaces single fields: access_token 'no-token'
  // spoils that one and keeps the rest of the granted answer.
  const link = (changes = {}) => `admin-login?${new URLSearchParams({ ...token, ...changes }).toString()}`;
  const question = page.getByText(/otwiera konto klienta anna@example.com/);
  const accept = page.getByRole('button', { name: 'Otwórz konto' });
  const form = page.getByRole('button', { name: 'Nie pamiętam hasła' });
  await form.waitFor();

  await follow(page, link());
  await question.waitFor();
  await page.getByRole('button', { name: 'Anuluj' }).click();
  await expect(form).toBeVisible();

  await follow(page, link({ access_token: 'no-token' }));
  await accept.click();
  await expect(page.getByText('Wystąpił błąd techniczny')).toBeVisible();
  await page.evaluate(() => window.simulatedDevice!.pressBack!());
  await expect(form).toBeVisible();

  // Fails a second time on purpose, so that the next good link arrives while the error is still on
  // the screen.
  await follow(page, link({ access_token: 'no-token' }));
  await accept.click();
  await expect(page.getByText('Wystąpił błąd techniczny')).toBeVisible();
  await follow(page, link());
  await question.waitFor();
  // Tapped once more: both ask, and the answer to the first must not undo the second.
  await follow(page, link({ login: 'anna' }));
  await page.getByText(/konto klienta anna\./).waitFor();
  // Holds back the request of the accepted question and presses cancel on the other one meanwhile.
  // The refusal thus falls into the middle of the running sign-in, which must still finish.
  await page.route('**/trusted-device/*', async (route) => {
    await page.getByRole('button', { name: 'Anuluj' }).click();
    await route.continue();
  });
  await accept.click();
  await expect(page.getByRole('heading', { name: 'Cześć, Anno!' })).toBeVisible();
});

test('links to the sign-in leave a signed-in customer alone', async ({ page }) => {
  await signIn(page);
  // The page is not reloaded between the links, so one session has to outlast the form, a code and
  // an unknown path.
  for (const link of ['login', `register/confirmation-code?email=${email}`, 'unknown']) {
    await follow(page, link);
    await expect(page.getByRole('heading', { name: 'Cześć, Anno!' })).toBeVisible();
  }
});

test('a link leads on whoever comes back by it after a long time', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('heading', { name: 'Cześć, Anno!' })).toBeVisible();
  await turn(page, 'hidden');
  // Moves the page's clock by 16 minutes without waiting for them, while the page counts as
  // hidden.
  await page.clock.fastForward(16 * 60_000);
  // On a phone it arrives before the app is in front.
  await follow(page, `forgot-password/confirmation-code?email=${email}`);
  await turn(page, 'visible');
  await expect(page.getByRole('heading', { name: '4-cyfrowy kod' })).toBeVisible();
});
