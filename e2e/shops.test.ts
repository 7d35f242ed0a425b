import { expect, signIn, test } from './journey';

test.use({ device: { location: { latitude: 50.0647, longitude: 19.945 } } });

test('the map finds the shops nearby, and a shop leads to a call', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Pomoc/ }).click();
  await page.getByRole('button', { name: 'Punkty obsługi' }).click();
  await page.getByRole('button', { name: 'Szukaj tutaj' }).click();
  await page.getByRole('button', { name: 'Pokaż listę' }).click();
  await page.getByRole('button', { name: /^Salon Zorvo Kraków 1/ }).click();
  await expect(page.getByRole('heading', { name: 'Salon Zorvo Kraków 1' })).toBeVisible();
  await page.getByRole('button', { name: /^Zadzwoń/ }).click();
  expect(await page.evaluate(() => window.simulatedDevice!.opened)).toEqual(['tel:790500500']);

  // The back key closes the sheet first, then the map.
  await page.evaluate(() => window.simulatedDevice!.pressBack!());
  await expect(page.getByRole('heading', { name: 'Salon Zorvo Kraków 1' })).toBeHidden();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(page.getByRole('heading', { name: 'Uzyskaj potrzebną pomoc' })).toBeVisible();
});
