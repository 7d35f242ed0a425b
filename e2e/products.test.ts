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

test('the data of a number, day by day and hour by hour', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: /600 100 101/ }).click();
  await page.getByRole('button', { name: 'Internet', exact: true }).click();
  const total = page.getByText(/^[\d,]+ MB$/);
  const ofMonth = await total.textContent();
  await page.getByRole('button', { name: 'dzień', exact: true }).click();
  await expect(total).not.toHaveText(ofMonth ?? '');
  await expect(page.getByRole('button', { name: /Dodatkowe 10 GB/ })).toBeVisible();
});
