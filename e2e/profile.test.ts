import { expect, signIn, test } from './journey';

test('the profile leads out of the app', async ({ page, operator }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await expect(page.getByRole('heading', { name: 'Cześć, Anno!' }).last()).toBeVisible();
  await page.getByRole('button', { name: 'Wyloguj się' }).click();

  await expect(page.getByLabel('Adres e-mail')).toBeVisible();
  await expect(page.getByText('Anno')).toBeHidden();
  expect((await operator.requests()).map(({ path }) => path)).toContain('/oauth/v1/logout');
});
