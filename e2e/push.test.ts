/*
 * Checks how the app takes news from outside while it is open: a top-up paid in another window,
 * and push messages that make no sense.
 */
import { expect, signIn, test } from './journey';

test('a top-up in another window shows in the app at once', async ({ page, context }) => {
  await signIn(page);
  await expect(page.getByText('18,40 zł')).toBeVisible();

  // A page of the same context shares cookies and storage with the app's window.
  const shop = await context.newPage();
  await shop.goto('/top-up/doladowanie?phone=600100103');
  await shop.getByRole('radio', { name: '25,00 zł' }).check();
  await shop.getByRole('button', { name: 'Doładuj' }).click();

  // 18,40 zł and the 25,00 zł paid in the shop; the app's page is neither reloaded nor touched.
  await expect(page.getByText('43,40 zł')).toBeVisible();
});

test('messages that are none open nothing and break nothing', async ({ page, operator }) => {
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));
  await signIn(page);
  const home = page.getByRole('heading', { name: /^Cześć/ });
  await expect(home).toBeVisible();

  // Each is broken in its own way: text in place of objects, a title of 60,000 characters,
  // unusable links, wrong types.
  for (const message of [
    { notification: 'SECRET', data: 'SECRET' },
    {
      notification: { title: 'SECRET'.repeat(10_000) },
      data: { operation: 'payment', deeplink: 'app://home' },
    },
    { notification: {}, data: { deeplink: 'app://nowosci?id=SECRET' } },
    { notification: {}, data: { deeplink: 'javascript:alert("SECRET")' } },
    { messageId: 5, sentTime: 'SECRET', data: { operation: ['SECRET'], subscription: '../../SECRET' } },
  ]) {
    await operator.push(message);
    await page.evaluate((given) => window.simulatedDevice!.receivePush!(given as object, 'tapped'), message);
  }
  // Gives delayed reactions two seconds to show before their absence is checked.
  await page.clock.fastForward(2_000);
  await expect(home).toBeVisible();
  expect(await page.evaluate(() => window.simulatedDevice!.opened)).toEqual([]);
  expect(logged.join()).not.toContain('SECRET');
});
