/*
 * Drives the quick sign-in of the app in a browser: a PIN is set after a password sign-in, then
 * used, mistyped, cut off from the network or refused by the server, and a fingerprint takes its
 * place on a device that has a reader. The PIN tests build on setPin, which ends on the home
 * screen; a later open starts the app again and shows whether the PIN is asked for. The device is
 * played by window.simulatedDevice, whose state the tests change from within the page.
 */
import type { Page } from '@playwright/test';

import { expect, open, signInUpToOffers, test } from './journey';

/**
 * Presses the keys in the order of the string, so '12345' becomes five clicks, from Cyfra 1 to
 * Cyfra 5.
 */
async function enter(page: Page, pin: string) {
  for (const digit of pin) await page.getByRole('button', { name: `Cyfra ${digit}` }).click();
}

/** Up to the offer of a quicker way. */
const signIn = (page: Page) => signInUpToOffers(page, 'anna@example.com', 'haslo-anny');

/**
 * Ends both ways of setting up, PIN and fingerprint: one more prompt is turned down with Nie teraz
 * before home appears.
 */
async function finish(page: Page, result: string) {
  await expect(page.getByText(result)).toBeVisible();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Nie teraz' }).click();
  await expect(home(page)).toBeVisible();
}

async function setPin(page: Page) {
  await signIn(page);
  await page.getByRole('button', { name: 'Ustaw kod PIN' }).click();
  await page.getByRole('heading', { name: 'Ustaw 5-cyfrowy kod PIN' }).waitFor();
  await enter(page, '12345');
  // Both steps have keys of the same names, so the second heading is awaited; otherwise the
  // repeated digits could land in the first step.
  await page.getByRole('heading', { name: 'Wpisz kod PIN ponownie' }).waitFor();
  await enter(page, '12345');
  await finish(page, 'Gotowe! Możesz logować się kodem PIN');
}

const home = (page: Page) => page.getByRole('heading', { name: 'Cześć, Anno!' });
const passwordForm = (page: Page) => page.getByRole('button', { name: 'Nie pamiętam hasła' });

test('a PIN opens the app from the next start on, and lies readable nowhere', async ({ page }) => {
  const said: string[] = [];
  // Listening starts before setPin, so messages written during the setup are caught too.
  page.on('console', (message) => said.push(message.text()));
  await setPin(page);

  await open(page);
  await enter(page, '12345');
  await expect(home(page)).toBeVisible();
  const stored = await page.evaluate(() => JSON.stringify(localStorage) + location.href);
  expect([...said, stored].join('\n')).not.toMatch(/12345|haslo-anny/);
});

test('a wrong PIN leads to the password form', async ({ page }) => {
  await setPin(page);
  await open(page);
  await enter(page, '54321');
  await expect(passwordForm(page)).toBeVisible();
});

test('a link to the sign-in leads from the PIN to a form that works', async ({ page }) => {
  await setPin(page);
  await open(page);
  await page.getByRole('button', { name: 'Cyfra 1' }).waitFor();
  await page.evaluate(() => window.simulatedDevice!.openLink!('/tarvik/login'));
  await passwordForm(page).click();
  await expect(page.getByRole('heading', { name: 'Zmień hasło' })).toBeVisible();
});

test('a lost connection brings the customer back to the PIN', async ({ page }) => {
  await setPin(page);
  await open(page);
  await page.getByRole('button', { name: 'Cyfra 1' }).waitFor();
  // The connection goes only once the keys are there, so it is the sign-in that fails and not the
  // start of the app.
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
  await enter(page, '12345');
  await expect(page.getByRole('img', { name: 'Ikona braku internetu' })).toBeVisible();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
  await page.getByRole('main').getByRole('button').click();
  await enter(page, '12345');
  await expect(home(page)).toBeVisible();
});

test('a PIN with an old password behind it is forgotten, and offered again', async ({ page, operator }) => {
  await setPin(page);
  // Set after setPin, whose own sign-in would otherwise meet this answer. It holds for one
  // request, so the PIN is refused while the password further down gets through.
  await operator.answer({
    method: 'POST',
    path: '/oauth/v1/token',
    status: 401,
    body: { status: 401, errors: [{ code: 'unauthorized' }] },
    times: 1,
  });
  await open(page);
  await enter(page, '12345');
  await page.getByRole('button', { name: 'Rozumiem' }).click();
  await expect(passwordForm(page)).toBeVisible();
  // Forgetting takes a moment.
  await expect(async () => {
    // Both steps are repeated together, because a start that came too early may still show the
    // PIN, and waiting on that page would not change it.
    await open(page);
    await expect(passwordForm(page)).toBeVisible();
  }).toPass();
  await page.getByLabel('Hasło').fill('haslo-anny');
  await page.getByLabel('Hasło').press('Enter');
  await expect(page.getByRole('button', { name: 'Ustaw kod PIN' })).toBeVisible();
});

test.describe('on a device with a fingerprint reader', () => {
  test.use({ device: { biometrics: 'accepts' } });

  test('the finger opens the app; without it there is the password', async ({ page }) => {
    await signIn(page);
    await page.getByRole('button', { name: 'Włącz odcisk palca' }).click();
    await finish(page, 'Gotowe! Możesz logować się odciskiem palca');
    await open(page);
    await expect(home(page)).toBeVisible();

    // An init script runs at each later load, before the app's own scripts; a plain evaluate would
    // be lost with the next open.
    await page.addInitScript(() => void (window.simulatedDevice!.biometrics = 'cancelled'));
    await open(page);
    await expect(passwordForm(page)).toBeVisible();
  });
});
