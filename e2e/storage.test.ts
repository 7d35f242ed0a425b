/*
 * Spoils the browser's local storage by refusing access, by letting it run full and by damaging
 * entries, and checks that customers still get in or find their form. An init script runs before
 * the app's own code at each later load, so one that is added after signIn takes effect with the
 * next open.
 */
import { expect, open, signIn, test } from './journey';

const stored = (name: string) => `persist:${name}`;

test('a browser that lets the app store nothing still lets customers in', async ({ page }) => {
  await page.addInitScript(() => {
    // The getter itself throws, because a browser that blocks storage already fails when the
    // property is touched.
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

test.describe('what cannot be used costs nothing else', () => {
  // Each row holds a title, the entry, its damaged text and the login expected afterwards. Broken
  // notifications leave the remembered login alone; a broken auth entry costs only itself.
  const broken = [
    ['a text that is cut off', 'notifications', '{"inbox":"[{', 'anna@example.com'],
    ['a message that is none', 'notifications', '{"inbox":"[null]"}', 'anna@example.com'],
    ['no login where one belongs', 'auth', '{"loginCredentials":"null","showUserTypeSelection":"false"}', ''],
  ] as const;
  for (const [what, entry, text, login] of broken) {
    test(what, async ({ page }) => {
      await signIn(page);
      await page.evaluate(([name, value]) => localStorage.setItem(name, value), [
        stored(entry),
        text,
      ] as const);
      await open(page);
      await expect(page.getByLabel('Adres e-mail')).toHaveValue(login);
    });
  }
});
