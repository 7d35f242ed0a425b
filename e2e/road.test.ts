import { expect, signIn, test } from './journey';

test('from a cold start to what is left on a number', async ({ page }) => {
  await signIn(page);
  await page
    .getByRole('button', { name: /^\d{3} \d{3} \d{3}$/ })
    .first()
    .click();
  await expect(page.getByText(/GB/).first()).toBeVisible();
});
