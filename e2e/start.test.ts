/*
 * Checks how the app starts and how it recovers when the start fails. Special answers are handed
 * to the operator before open, because the app asks for them on its way in. An answer with times:
 * 1 serves a single request, after which the usual one is back; that is how a second try can
 * succeed.
 */
import type { Page } from '@playwright/test';

import { declineOffers, enter, expect, open, signIn, test } from './journey';

const title = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const failure = (page: Page) => title(page, /^Przepraszamy, nie udało się/);
const retry = (page: Page) => page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
const welcome = (page: Page) => page.getByRole('button', { name: 'Dalej' });

/** The start picture plays again; nobody has to watch it. */
async function skipPicture(page: Page) {
  // Waiting for the failure to go makes sure that the new start has begun. If the clock moved
  // earlier, the 4000 ms would pass before the picture plays.
  await expect(failure(page)).toBeHidden();
  await page.clock.fastForward(4000);
}

test('a version that is no longer served leads to the store and nowhere else', async ({ page, operator }) => {
  await operator.answer({
    method: 'GET',
    path: '/api/v1/application/update',
    status: 200,
    body: { updateRequired: true },
  });
  // Maintenance is announced at the same time, so the test also shows that the required update
  // takes precedence.
  await operator.answer({
    method: 'GET',
    path: '/api/v1/maintenance-info',
    status: 200,
    body: { maintenanceMode: true },
  });
  await open(page);
  await page.getByRole('button', { name: 'Aktualizuj' }).click();
  // The whole list is compared, so exactly one address may have been opened, and it has to be one
  // for the store.
  expect(await page.evaluate(() => window.simulatedDevice!.opened)).toEqual([
    expect.stringMatching(/^market:/),
  ]);

  // The back button must not lead past the update screen.
  await page.evaluate(() => window.simulatedDevice!.pressBack!());
  await expect(title(page, 'Czas na aktualizację')).toBeVisible();
});

test('maintenance is announced in the operator’s words, and over when the app starts again', async ({
  page,
  operator,
}) => {
  const message = 'Wracamy o 6:00';
  await operator.answer({
    method: 'GET',
    path: '/api/v1/maintenance-info',
    status: 200,
    times: 1,
    body: { maintenanceMode: true, message },
  });
  await open(page);
  await expect(page.getByText(message)).toBeVisible();
  // With no button on the screen there is no way into the app from here.
  await expect(page.getByRole('button')).toHaveCount(0);
  // The first start has used up the single maintenance answer, so this one gets the usual reply.
  await open(page);
  await expect(welcome(page)).toBeVisible();
});

// Each path gets a test of its own in which it alone fails, so a failing test names the request
// the app did not recover from.
for (const path of ['/oauth/v1/login/key', '/api/v1/maintenance-info', '/api/v1/application/update']) {
  test(`a start without ${path} can be tried again`, async ({ page, operator }) => {
    await operator.answer({ method: 'GET', path, status: 500, times: 1, body: { status: 500 } });
    await open(page);
    await expect(failure(page)).toBeVisible();
    await retry(page);
    await skipPicture(page);
    await expect(welcome(page)).toBeVisible();
  });
}

test.describe('without a connection', () => {
  // Set as an option of the fixtures, so that the connection is already missing when the page
  // loads.
  test.use({ device: { connection: 'none' } });

  test('the start fails plainly, as often as it is tried, until the connection is back', async ({ page }) => {
    await open(page);
    await expect(failure(page)).toBeVisible();
    await retry(page);
    await skipPicture(page);
    await expect(failure(page)).toBeVisible();

    await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
    await retry(page);
    await skipPicture(page);
    await expect(welcome(page)).toBeVisible();
  });
});

test('who cannot be shown the regulations is signed out and can begin anew', async ({ page, operator }) => {
  // The regulations are asked for after the sign-in, so the start and the form still work and the
  // failure comes only then.
  await operator.answer({
    method: 'GET',
    path: '/api/v1/sso/statues',
    status: 500,
    times: 1,
    body: { status: 500 },
  });
  await open(page);
  await welcome(page).click();
  await page.getByRole('button', { name: /^Tak/ }).click();
  await enter(page, 'anna@example.com', 'haslo-anny');
  await expect(failure(page)).toBeVisible();
  await retry(page);
  await skipPicture(page);
  // The retry leads straight to the form, without the welcome screen, as the customer has been
  // past it before.
  await enter(page, 'anna@example.com', 'haslo-anny');
  await declineOffers(page);
  await expect(title(page, /^Cześć/)).toBeVisible();
  // One logout for two sign-ins: the session that failed was ended, and the one now open was not.
  expect((await operator.requests()).filter(({ path }) => path === '/oauth/v1/logout')).toHaveLength(1);
});

test('a connection that goes and comes back leaves the customer where they are', async ({ page }) => {
  await signIn(page);
  await expect(title(page, /^Cześć/)).toBeVisible();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
  await page.getByRole('tab', { name: /Płatności/ }).click();
  await expect(title(page, 'Płatności')).toBeVisible();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
  await page.getByRole('tab', { name: /Start/ }).click();
  await page.getByRole('button', { name: '600 100 101' }).click();
  // The text may stand in the page more than once with some of it hidden, so the first one that is
  // drawn is taken.
  await expect(
    page
      .getByText(/Pozostało/)
      .locator('visible=true')
      .first(),
  ).toBeVisible();
});

test('a link that means nothing starts the app as if there were none', async ({ page }) => {
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));
  // The secret stands once in the query of an unknown path and once as an extra segment behind a
  // known one.
  for (const link of ['SECRET?token=SECRET', 'register/confirmation-code/SECRET']) {
    await open(page, `/tarvik/${link}`);
    await expect(welcome(page)).toBeVisible();
    expect(page.url()).not.toContain('SECRET');
  }
  // %E0%A4%A is a percent-encoding that breaks off, on which decodeURIComponent throws. The
  // running app has to outlast such a path too.
  await page.evaluate(() => window.simulatedDevice!.openLink!('/tarvik/%E0%A4%A?token=SECRET'));
  await expect(welcome(page)).toBeVisible();
  expect(logged.join()).not.toContain('SECRET');
});
