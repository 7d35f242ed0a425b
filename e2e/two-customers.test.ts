/*
 * Plays two customers on one phone and checks that the second meets nothing of the first. A test
 * brings somebody to a certain point, starts the app again in the same page with open, and lets
 * another person sign in. It then looks at the screen, or at the requests the operator received.
 * The browser context stays the same across the restart, so whatever the app keeps in the
 * browser's storage is still there for the next customer. Changes made with addInitScript take
 * effect at the next page load, so they stand before an open.
 */
import type { Page } from '@playwright/test';

import { enter, expect, open, signIn, signInUpToOffers, test } from './journey';
import { openSecurity } from './openSecurity';

test.slow(); // the app starts again and again

/**
 * With exact, a string must match the whole name, so 'Tak' does not press a button called 'Tak,
 * dalej'. A regular expression ignores exact, hence the anchored patterns below for names with a
 * changing end.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
/**
 * The greeting uses the vocative, so Anna is found as 'Anno' and Ewa as 'Ewo'. It returns a
 * locator and waits for nothing itself.
 */
const home = (page: Page, name: string) => page.getByRole('heading', { name: `Cześć, ${name}!` });

/** The app was closed, and somebody else takes the phone. */
async function signInNext(page: Page, login: string, password: string) {
  // The restart has to come first, because the page still shows the last customer's screen.
  await open(page);
  await enter(page, login, password);
}

/**
 * Hands the app a message as if its notification had been tapped, then moves the clock two seconds
 * so that timers due by then fire. The exclamation marks check nothing at run time: without a
 * receivePush on the device the call throws, so callers wait for the login form first.
 */
async function tapMessage(page: Page) {
  const message = {
    notification: { title: 'Potwierdź swój adres' },
    data: { deeplink: 'app://personal_data_email' },
  };
  await page.evaluate((given) => window.simulatedDevice!.receivePush!(given, 'tapped'), message);
  await page.clock.fastForward(2_000);
}

/**
 * As a constant tuple it can be spread into the login and password parameters.
 */
const ewa = ['ewa@example.com', 'haslo-ewy'] as const;
/** Typed in another way than at her first sign-in. */
const anna = ['Anna@Example.com', 'haslo-anny'] as const;

test.describe('of whoever closed the app, the next customer finds nothing', () => {
  test('no number that was to be added', async ({ page }) => {
    await signInUpToOffers(page, 'bez-numeru@example.com', 'haslo-numer');
    await press(page, 'Nie teraz');
    await press(page, 'Dalej');
    await page.getByLabel(/^Numer telefonu,/).fill('600900102');
    await page.getByLabel(/^PESEL/).fill('90010112349');
    await press(page, 'Dalej');
    // Reaching this heading shows that the number and the PESEL were taken, so there is something
    // to leave behind when the app closes.
    await page.getByRole('heading', { name: /^Wybierz w jaki/ }).waitFor();

    await signInNext(page, 'bez-kontaktu@example.com', 'haslo-kontakt');
    await expect(page.getByRole('textbox', { name: 'Numer telefonu' })).toHaveValue('');
  });

  test('no message that was tapped', async ({ page }) => {
    await signIn(page);
    await home(page, 'Anno').waitFor();
    await open(page);
    await page.getByLabel('Adres e-mail').waitFor();
    // The tap comes while nobody is signed in, so its deep link waits with no owner when Ewa
    // arrives.
    await tapMessage(page);

    await signInNext(page, ...ewa);
    await expect(home(page, 'Ewo')).toBeVisible();
    // A deep link followed late would pass the first check. Five more seconds give it time to
    // show, and the home screen must still be there.
    await page.clock.fastForward(5_000);
    await expect(home(page, 'Ewo')).toBeVisible();
  });

  test('no message that came meanwhile', async ({ page }) => {
    await signIn(page);
    await home(page, 'Anno').waitFor();
    await open(page);
    await page.getByLabel('Adres e-mail').waitFor();
    const message = { messageId: 'm1', notification: { title: 'Anno, masz fakturę', body: '155 zł' } };
    await page.evaluate((given) => window.simulatedDevice!.receivePush!(given, 'background'), message);
    // Runs at the next start, so the app finds the permission granted when Ewa signs in, and again
    // when Anna returns.
    await page.addInitScript(() => void (window.simulatedDevice!.pushPermission = 'granted'));

    await signInNext(page, ...ewa);
    await home(page, 'Ewo').waitFor();
    await press(page, /^Powiadomienia/);
    await expect(page.getByText('Brak nowych komunikatów')).toBeVisible();

    // Anna's return proves that the message was kept for her and not simply lost, even though her
    // address is now typed with capitals.
    await signInNext(page, ...anna);
    await home(page, 'Anno').waitFor();
    await press(page, /^Powiadomienia/);
    await expect(page.getByText('Anno, masz fakturę')).toBeVisible();
  });

  test('no messages that are still to come', async ({ page, operator }) => {
    // Counts the different authorization headers among the device registrations that carry a
    // firebaseId. Two registrations under one token count once, so the step from 1 to 2 means that
    // Ewa's session registered the phone for itself.
    const receivers = async () => {
      const registrations = (await operator.requests()).filter(
        ({ method, path, body }) =>
          method === 'PUT' && path.includes('/device/') && !body.includes('"firebaseId":""'),
      );
      return new Set(registrations.map(({ headers }) => headers['authorization'])).size;
    };
    await signIn(page);
    await expect.poll(receivers).toBe(1);

    await signInNext(page, ...ewa);
    await home(page, 'Ewo').waitFor();
    await expect.poll(receivers).toBe(2);
  });

  test('no password behind a PIN of their own', async ({ page }) => {
    // Switches the PIN login on and types 12345 twice. Waiting for the heading keeps the second
    // round of digits from landing in the first step.
    const setPin = async () => {
      await openSecurity(page);
      await page.getByRole('checkbox', { name: 'Logowanie kodem PIN' }).click();
      for (const title of ['Ustaw 5-cyfrowy kod PIN', 'Wpisz kod PIN ponownie']) {
        await page.getByRole('heading', { name: title }).waitFor();
        for (const digit of '12345') await page.getByRole('button', { name: `Cyfra ${digit}` }).click();
      }
    };
    // The wait is set up before signing in and awaited afterwards; otherwise the response could
    // pass unnoticed.
    const granted = page.waitForResponse('**/oauth/v1/token');
    await signIn(page);
    const token = (await (await granted).json()) as Record<string, string>;
    await setPin();
    await press(page, 'Dalej');
    const pin = page.getByRole('checkbox', { name: 'Logowanie kodem PIN' });
    // Switching the PIN off again leaves a phone on which a customer with a known password has
    // already used this setting.
    await pin.click();
    await expect(pin).not.toBeChecked();

    // Whose session it is does not matter: its password is unknown, and the last one's must not take its place.
    await open(page, `/tarvik/admin-login?${new URLSearchParams(token).toString()}`);
    await press(page, 'Otwórz konto');
    await home(page, 'Anno').waitFor();
    await setPin();
    // This time a dialog must follow the PIN, and the next start must ask for the e-mail address,
    // so no PIN login was set up.
    await expect(page.getByRole('dialog')).toBeVisible();
    await open(page);
    await expect(page.getByLabel('Adres e-mail')).toBeVisible();
  });
});

test.describe('on a phone that the network recognises', () => {
  test.use({ device: { carrier: 'Zorvo', connection: 'cellular' } });

  test('who wanted an account, and closed the app, has not answered for the next one', async ({ page }) => {
    await open(page);
    await press(page, 'Nie teraz');
    await press(page, 'Dodaj inne numery');
    await press(page, 'Jeszcze nie');
    // The first person answered 'Jeszcze nie'. After the restart the choice must be offered
    // afresh, and 'Tak' must lead to the login.
    await open(page);
    await press(page, 'Dodaj inne numery');
    await press(page, 'Tak');
    await page.clock.fastForward(4_000);
    await expect(page.getByRole('heading', { name: 'Zaloguj się do Konta Zorvo' })).toBeVisible();
  });

  test('who was known by no name, as they have several numbers, is not the next one either', async ({
    page,
    operator,
  }) => {
    // Two numbers on one account leave the app without a single name to greet, so the heading is
    // matched by its first word alone.
    const subscriptions = [{ msisdn: '48600200101' }, { msisdn: '48600200102' }];
    const body = { accounts: [{ billAccountCode: '1', type: 'Prepaid', isAuthorized: true, subscriptions }] };
    await operator.answer({ method: 'GET', path: '/api/v1/sso/client', status: 200, body });
    await open(page);
    await press(page, 'Nie teraz');
    await page.getByRole('heading', { name: /^Cześć/ }).waitFor();
    await operator.answerAll();

    // From the next start the phone reports another carrier, and the way leads to the e-mail login
    // instead of recognition by the network.
    await page.addInitScript(() => void (window.simulatedDevice!.carrier = 'Inna'));
    await open(page);
    await press(page, 'Dalej');
    await press(page, /^Tak/);
    await page.getByLabel('Adres e-mail').waitFor();
    await tapMessage(page);
    await enter(page, ...ewa);
    await press(page, 'Nie teraz');
    await expect(home(page, 'Ewo')).toBeVisible();
    await page.clock.fastForward(5_000);
    await expect(home(page, 'Ewo')).toBeVisible();
  });
});
