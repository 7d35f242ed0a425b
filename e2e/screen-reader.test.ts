/*
 * With a screen reader on, opening the chat has to focus the back button and then announce the
 * screen's name.
 */
import { expect, signIn, test } from './journey';

test.use({ device: { screenReader: true } });

test('each screen says its name, and begins at the way back', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Czat' }).click();
  await expect(page.getByRole('button', { name: 'Wstecz' })).toBeFocused();
  await page.clock.fastForward(3_000);
  await expect(page.getByRole('status')).toContainText('Wybierz numer');
});
