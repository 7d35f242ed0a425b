/*
 * Checks how a session ends: after 15 idle minutes and a 20-second warning, after a long absence,
 * or because the operator has closed it. The tests sign in, wait for the greeting, and then move
 * the page's clock, so that no quarter of an hour passes in reality. An ended session is expected
 * to show one message, and pressing OK there leads on to the login form. The greeting and the
 * e-mail field serve as the signs of being in and being out.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test, turn } from './journey';

const MINUTE = 60_000;
/**
 * Matches the start of the greeting, so whatever name follows does not matter.
 */
const home = (page: Page) => page.getByRole('heading', { name: /^Cześć/ });
const loginForm = (page: Page) => page.getByLabel('Adres e-mail');

test('who does nothing for a quarter of an hour is warned, then signed out', async ({
  page,
  context,
  operator,
}) => {
  await signIn(page);
  await expect(home(page)).toBeVisible();

  await page.clock.fastForward(15 * MINUTE);
  await page.getByRole('button', { name: 'Przedłuż sesję' }).click();
  // A minute is three times the 20 seconds of the warning, so the greeting would be gone by now
  // had the press not prolonged the session.
  await page.clock.fastForward(MINUTE);
  await expect(home(page)).toBeVisible();

  await page.clock.fastForward(15 * MINUTE);
  await expect(page.getByText('Zostaniesz wylogowany za 20 sekund.')).toBeVisible();
  await page.clock.fastForward(20_000);
  await expect(home(page)).toBeHidden();
  // The button outlives the countdown. Pressed this late it must bring the message of the end, not
  // a new session.
  await page.getByRole('button', { name: 'Przedłuż sesję' }).click();
  await expect(page.getByText('Sesja wygasła')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.clock.fastForward(4_000);
  await expect(loginForm(page)).toBeVisible();

  // The countdown and the late press could both ask for a logout, hence the exact count of one.
  const ends = (await operator.requests()).filter(({ path }) => path === '/oauth/v1/logout');
  expect(ends).toHaveLength(1);
});

test('a short look elsewhere keeps the session, a long one ends it', async ({ page }) => {
  await signIn(page);
  await expect(home(page)).toBeVisible();
  await turn(page, 'hidden');
  // 14 minutes stay one below the limit, while the 16 of the second absence go one beyond it.
  await page.clock.fastForward(14 * MINUTE);
  await turn(page, 'visible');
  await page.mouse.move(10, 10);
  await expect(home(page)).toBeVisible();

  await turn(page, 'hidden');
  await page.clock.fastForward(16 * MINUTE);
  await turn(page, 'visible');
  await expect(home(page)).toBeHidden();
  await page.getByText('Sesja wygasła').waitFor();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.clock.fastForward(4_000);
  await expect(loginForm(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a browser that slept under the warning tells once that the session is over', async ({ page }) => {
  await signIn(page);
  await expect(home(page)).toBeVisible();
  await page.clock.fastForward(15 * MINUTE);
  await page.getByText('Brak aktywności').waitFor();
  await turn(page, 'hidden');
  // No timer runs meanwhile.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 16 * MINUTE);
  // Setting the system time moves the date without firing timers, unlike fastForward, so the
  // countdown is still unfinished here. The end has to be noticed on the return itself.
  await turn(page, 'visible');
  await page.getByText('Sesja wygasła').waitFor();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a session that the operator has ended ends at the next press', async ({ page, operator }) => {
  await signIn(page);
  await expect(home(page)).toBeVisible();
  await operator.endSessions();
  // On a slow machine the home screen still asks for something, and hears of it before the press.
  const profile = page.getByRole('tab', { name: 'Profil' });
  // A failed click is accepted if the tab has gone because the session ended earlier. With the tab
  // still in view, the expectation in the catch fails the test.
  await profile.click({ timeout: 5_000 }).catch(() => expect(profile).toBeHidden());
  await expect(page.getByText('Sesja wygasła')).toBeVisible();
  await expect(page.getByText('Zaloguj się ponownie')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.clock.fastForward(4_000);
  // The address is not typed again, so this sign-in relies on the form still holding it.
  await page.getByLabel('Hasło').fill('haslo-anny');
  await page.getByRole('button', { name: 'Zaloguj się', exact: true }).click();
  await expect(home(page)).toBeVisible();
});

test('a session that ends under an open web page closes the page, too', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Czat' }).click();
  await page.getByRole('radio', { name: '600 100 102' }).click();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  await expect(page.frameLocator('iframe').getByLabel('Wiadomość')).toBeVisible();

  await page.clock.fastForward(15 * MINUTE);
  await expect(page.getByText('Brak aktywności')).toBeVisible();
  await page.clock.fastForward(20_000);
  // Counting to zero demands that the frame is removed, not merely covered or hidden.
  await expect(page.locator('iframe')).toHaveCount(0);
  await page.getByRole('button', { name: 'Przedłuż sesję' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.clock.fastForward(4_000);
  await expect(loginForm(page)).toBeVisible();
});
