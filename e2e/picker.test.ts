/*
 * Checks in a browser how a customer changes the number in use. Each test signs in, opens the
 * picker from the button with the current number, picks a radio and confirms, then reads the
 * choice from the button's new name. The first relies on the phone book set here, and the others
 * on an account with a thousand numbers.
 */
import { expect, signIn, test } from './journey';

// The number is written with its country code, yet has to match 600 100 102 in the account for the
// name to appear.
test.use({ device: { contacts: [{ name: 'Mama', phoneNumbers: ['+48 600 100 102'] }] } });

test('another number is chosen by its name in the phone book', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: '600 100 101' }).click();
  await page.getByRole('button', { name: 'Mój numer 600 100 101, zmień numer' }).click();

  await expect(page.getByRole('radio', { name: '600 100 101' })).toBeChecked();
  await page.getByRole('radio', { name: 'Mama' }).click();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  await expect(page.getByRole('button', { name: 'Mama 600 100 102, zmień numer' })).toBeVisible();
});

test('a number far down among a thousand is in reach', async ({ page }) => {
  await signIn(page, 'numery-1000@example.com', 'haslo-numery');
  await page.getByRole('button', { name: '700 000 000' }).click();
  await page.getByRole('button', { name: /zmień numer$/ }).click();

  const last = page.getByRole('radio', { name: '700 000 999' });
  // The wheel acts on what lies under the pointer, so the pointer must be over the list first.
  await page.getByRole('radio').first().hover();
  // One turn may not reach the end, as rows are drawn while scrolling. Each attempt turns further
  // and looks briefly for the last number.
  await expect(async () => {
    await page.mouse.wheel(0, 20_000);
    await expect(last).toBeInViewport({ timeout: 100 });
  }).toPass();
  await last.click();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  await expect(page.getByRole('button', { name: 'Mój numer 700 000 999, zmień numer' })).toBeVisible();
});

test('the keyboard chooses among a thousand numbers, and the button is the next stop', async ({ page }) => {
  await signIn(page, 'numery-1000@example.com', 'haslo-numery');
  await page.getByRole('button', { name: '700 000 000' }).click();
  await page.getByRole('button', { name: /zmień numer$/ }).click();

  await page.getByRole('radio').first().focus();
  // Further than what is drawn at first.
  // A press that comes before the next number is drawn does nothing.
  const focused = page.locator(':focus');
  // Focus is read again after every press, so a press without effect is simply repeated. The
  // pattern takes any kind of space, a non-breaking one too.
  while (!/700\s000\s060/.test((await focused.textContent()) ?? '')) await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('radio', { name: '700 000 060' })).toBeChecked();
  await expect(page.getByRole('radio', { name: '700 000 060' })).toBeInViewport();
  // One Tab leaves the whole group, however many numbers are left below.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Gotowe' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Mój numer 700 000 060, zmień numer' })).toBeVisible();
});
