/*
 * Checks the layout for a wide window, where the areas are tabs in a navigation region, and what
 * becomes of it when the window shrinks. The first test goes on until the session has run out, by
 * moving the clock of the page instead of waiting.
 */
import { expect, signIn, test } from './journey';

const MINUTE = 60_000;

test('on a computer: through the menu at the side, into a number and back, and out', async ({ page }) => {
  await signIn(page);
  const menu = page.getByRole('navigation');
  const area = (name: string) => menu.getByRole('tab', { name });
  const home = page.getByRole('heading', { name: /^Cześć/ });
  await expect(home).toBeVisible();
  await expect(area('Start')).toHaveAttribute('aria-selected', 'true');

  await area('Płatności').click();
  await expect(page.getByRole('heading', { name: 'Płatności' })).toBeVisible();
  await expect(home).toBeHidden();
  await area('Start').click();
  await page.getByRole('button', { name: '600 100 102' }).click();
  await expect(page.getByRole('heading', { name: 'Mój numer' })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(home).toBeVisible();

  // A jump fires a timer that is due once at most, so a second jump reaches what the first has
  // started. After 15 minutes and 20 seconds extending the session comes too late: it ends at the
  // sign-in form.
  await page.clock.fastForward(15 * MINUTE);
  await page.clock.fastForward(20_000);
  await expect(home).toBeHidden();
  await page.getByRole('button', { name: 'Przedłuż sesję' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.clock.fastForward(4_000);
  await expect(page.getByLabel('Adres e-mail')).toBeVisible();
});

test('a window that gets narrow has the tabs of a phone, and stays in its area', async ({ page }) => {
  await signIn(page);
  await page.getByRole('navigation').getByRole('tab', { name: 'Płatności' }).click();
  await page.setViewportSize({ width: 320, height: 640 });
  await expect(page.getByRole('tab', { name: /Płatności/ })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('heading', { name: 'Płatności' })).toBeInViewport();
});
