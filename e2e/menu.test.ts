import { expect, signIn, test } from './journey';

test('the help tab tells of new mail until it has been read', async ({ page, operator }) => {
  await operator.answer({
    method: 'GET',
    path: '/api/v1/contact/messages',
    status: 200,
    times: 1,
    body: { total: 2 },
  });
  await signIn(page);
  const news = page.getByRole('tab', { name: /^Pomoc.*Masz nowe wiadomości/ });
  await expect(news).toBeVisible();

  // Read on another device meanwhile.
  await page.getByRole('button', { name: '600 100 101' }).click();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(page.getByRole('tab', { name: /^Pomoc/ })).toBeVisible();
  await expect(news).toBeHidden();
});
