import { expect, signIn, test } from './journey';

test.beforeEach(async ({ page }) => void (await page.request.post('/operator/reset')));

test('a number’s details lead to what it can still have', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: /600 100 101/ }).click();
  await page.getByRole('button', { name: 'Zobacz usługi' }).click();
  await expect(page.getByRole('button', { name: 'Platformy streamingowe' })).toBeInViewport();
  await expect(page.getByRole('heading', { name: 'Pakiety i Usługi' })).not.toBeInViewport();
  await expect(page.getByText('600 100 101')).toBeAttached();
});
