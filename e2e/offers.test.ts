import type { Page } from '@playwright/test';

import { expect, signIn, test } from './journey';

const offer = (page: Page) =>
  page.getByRole('button', { name: /^(Więcej internetu|Telefony na raty)/, includeHidden: true });

/** The offer in the middle stays there until the customer comes back, and then gives way to the next. */
async function expectOffersToWait(page: Page, comeBack: () => Promise<void>) {
  // A change that was under way comes to its end.
  await page.clock.runFor(1000);
  const shown = (await offer(page).elementHandle())!;
  // The very same button: an offer that has come round again would have a new one.
  const isStillShown = () => shown.evaluate(({ isConnected }) => isConnected);
  await page.clock.runFor(8000);
  expect(await isStillShown()).toBe(true);

  await comeBack();
  await expect.poll(isStillShown, { timeout: 15_000 }).toBe(false);
  await expect(offer(page)).toBeInViewport();
}

test.beforeEach(async ({ page }) => {
  await signIn(page, 'numery-10@example.com', 'haslo-numery');
  await offer(page).waitFor();
});

test('the offers wait for a customer who is in another area', async ({ page }) => {
  await page.getByRole('tab', { name: /^Profil/ }).tap();
  await expect(page.getByRole('button', { name: /^Wyloguj/ })).toBeVisible();
  await expectOffersToWait(page, () => page.getByRole('tab', { name: /^Start/ }).tap());
});
