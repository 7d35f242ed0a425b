import { expect, open, signIn, test } from './journey';

const stored = (name: string) => `persist:${name}`;

test('a browser that lets the app store nothing still lets customers in', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      get: () => {
        throw new DOMException('The user denied permission', 'SecurityError');
      },
    });
  });
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'Profil' })).toBeVisible();
});

test('a full storage keeps what it held, and the app goes on', async ({ page }) => {
  await signIn(page);
  const before = await page.evaluate((name) => localStorage.getItem(name), stored('appInfo'));
  expect(before).toContain('deviceId');

  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await open(page);
  await expect(page.getByLabel('Adres e-mail')).toHaveValue('anna@example.com');
  expect(await page.evaluate((name) => localStorage.getItem(name), stored('appInfo'))).toBe(before);
});

test('an entry that cannot be read costs no other', async ({ page }) => {
  await signIn(page);
  await page.evaluate((name) => localStorage.setItem(name, '{"inbox":"[{'), stored('notifications'));
  await open(page);
  await expect(page.getByLabel('Adres e-mail')).toHaveValue('anna@example.com');
});
