/*
 * Signs in, opens a number and checks that its screen visibly says what is left, skipping matches
 * that are hidden.
 */
import { expect, signIn, test } from './journey';

test('from a cold start to what is left on a number', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: '600 100 101' }).click();
  await expect(page.getByRole('heading', { name: 'Mój numer' })).toBeVisible();
  await expect(
    page
      .getByText(/Pozostało/)
      .locator('visible=true')
      .first(),
  ).toBeVisible();
});
