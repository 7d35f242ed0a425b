/*
 * Covers the security settings: PIN and fingerprint as alternatives, a PIN setup broken off, a new
 * number for codes and the removal of a trusted phone. The tests sign in with a password and enter
 * through openSecurity; the state of the checkboxes, or the settings opened a second time, tells
 * what was kept.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test, typeAnew } from './journey';
import { openSecurity } from './openSecurity';

async function pressPin(page: Page, title: string) {
  // The title is awaited because both steps have the same keys; without it, digits meant for the
  // repetition could go to the first entry.
  await expect(page.getByText(title)).toBeVisible();
  for (const digit of '12345') await page.getByRole('button', { name: `Cyfra ${digit}` }).click();
}

const method = (page: Page, name: string) => page.getByRole('checkbox', { name });

test('a PIN and a fingerprint take turns', async ({ page }) => {
  await signIn(page);
  // The reader appears after the sign-in and before the settings open, so the settings find it
  // while the sign-in ran without it.
  await page.evaluate(() => Object.assign(window.simulatedDevice!, { biometrics: 'accepts' }));
  await openSecurity(page);
  const pin = method(page, 'Logowanie kodem PIN');
  const finger = method(page, 'Logowanie odciskiem palca');

  await pin.click();
  await pressPin(page, 'Ustaw 5-cyfrowy kod PIN');
  await pressPin(page, 'Wpisz kod PIN ponownie');
  await page.getByRole('button', { name: 'Dalej' }).click();
  await expect(pin).toBeChecked();

  await finger.click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await expect(finger).toBeChecked();
  // Choosing the finger switches the PIN off by itself; nobody unticked it.
  await expect(pin).not.toBeChecked();

  await finger.click();
  await expect(finger).not.toBeChecked();
});

test('whoever turns back from a new PIN is in the settings again', async ({ page }) => {
  await signIn(page);
  await openSecurity(page);
  await method(page, 'Logowanie kodem PIN').click();
  await pressPin(page, 'Ustaw 5-cyfrowy kod PIN');
  await expect(page.getByText('Wpisz kod PIN ponownie')).toBeVisible();
  // The first press leads from the repetition to the first entry, the second to the settings.
  // Waiting for each title keeps the presses apart.
  for (const title of ['Ustaw 5-cyfrowy kod PIN', 'Logowanie przy użyciu']) {
    await page.evaluate(() => window.simulatedDevice!.pressBack!());
    await expect(page.getByText(title)).toBeVisible();
  }
  await expect(method(page, 'Logowanie kodem PIN')).not.toBeChecked();
});

test('another number for codes, proven with a code', async ({ page, operator }) => {
  await signIn(page, 'rodzina@example.com', 'haslo-rodziny');
  await openSecurity(page);
  await page.getByRole('button', { name: /Weryfikacja dwuetapowa/ }).click();
  await page.getByRole('button', { name: '48******101', exact: true }).click();

  const number = page.getByRole('textbox', { name: 'Numer telefonu' });
  // The field opens with the masked number, so the new one has to replace it and not be added to
  // it.
  await expect(number).toHaveValue('******101');
  await typeAnew(page, number, '600100103');
  await page.getByRole('button', { name: 'Dalej' }).click();
  // The code goes to the old number, ending in 101, and not to the new one ending in 103.
  await expect(page.getByText('+48 *** *** 101')).toBeVisible();
  await page.keyboard.type('0000');
  await expect(page.getByText('Kod jest nieprawidłowy')).toBeVisible();
  // Typed straight after the wrong code: the boxes must have been emptied and still have the
  // focus.
  await page.keyboard.type((await operator.codes())[0]!.code);
  await expect(page.getByText(/został zmieniony/)).toBeVisible();
  await page.getByRole('button', { name: 'Gotowe' }).click();

  // Opened again to read the number anew: 600100103 is now shown as 48******103.
  await openSecurity(page);
  await expect(page.getByText('48******103')).toBeVisible();
});

test('whoever removes this phone from the trusted ones is signed out', async ({ page }) => {
  await signIn(page);
  await openSecurity(page);
  await page.getByRole('button', { name: 'Zaufane urządzenia' }).click();
  await page.getByRole('button', { name: /Android/ }).click();
  await page.getByRole('button', { name: /^Wyloguj się z/ }).click();
  await page.getByRole('button', { name: 'Wyloguj', exact: true }).click();
  // The password field is back, so removing the phone in use ended its own session.
  await expect(page.getByLabel('Hasło')).toBeVisible();
});
