import { expect, open, signIn, test } from './journey';

const email = 'ewa%40example.com';
const tomorrow = () => Date.now() + 86_400_000;

test('an e-mail about a new password starts the app at the code', async ({ page }) => {
  await page.goto(`/tarvik/forgot-password/confirmation-code?email=${email}&expiredDate=${tomorrow()}`);
  await expect(page.getByRole('heading', { name: '4-cyfrowy kod' })).toBeVisible();
  expect(page.url()).not.toContain('ewa');
});

test('a link that is too old says so, also while the app runs', async ({ page }) => {
  await open(page);
  await expect(page.getByText('Jak chcesz się zalogować?')).toBeVisible();
  const follow = (link: string) =>
    page.evaluate((path) => window.simulatedDevice?.openLink?.(path), `/tarvik/${link}`);

  // Nothing opens an account by link where the installation has not switched it on.
  await follow('admin-login?access_token=a&login_type=sso');
  await follow(`register/confirmation-code?email=${email}&expiredDate=1000`);
  await expect(page.getByText(/wygasł/).first()).toBeVisible();
  await expect(page.getByText('Logowanie administratora')).toBeHidden();
  await follow(`forgot-password/confirmation-code?email=${email}&expiredDate=1000`);
  await expect(page.getByText(/wygasł/).first()).toBeVisible();
  await follow('login');
  await page.getByLabel('Adres e-mail').fill('ewa@example.com');
  await page.getByLabel('Hasło').fill('haslo-ewy');
  await page.getByLabel('Hasło').press('Enter');
  await expect(page.getByRole('heading', { name: 'Kod PIN' })).toBeVisible();
});

test('links to the sign-in leave a signed-in customer alone', async ({ page }) => {
  await signIn(page);
  for (const link of ['login', `register/confirmation-code?email=${email}`, 'unknown']) {
    await page.evaluate((path) => window.simulatedDevice?.openLink?.(path), `/tarvik/${link}`);
    await expect(page.getByRole('heading', { name: 'Cześć, Anno!' })).toBeVisible();
  }
});
