/*
 * Looks for shops on the map from a fixed position and follows them to a list, a detail sheet and
 * a phone call. The simulated device supplies the position, records what the app opens outside
 * itself and offers a back key. All tests reach the map through the help tab, and a search has to
 * come before the list is opened.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './journey';

const location = { latitude: 50.0647, longitude: 19.945 };
test.use({ device: { location } });

async function openMap(page: Page) {
  await signIn(page);
  await page.getByRole('tab', { name: /^Pomoc/ }).click();
  await page.getByRole('button', { name: 'Punkty obsługi' }).click();
}

test('the map finds the shops nearby, and a shop leads to a call', async ({ page }) => {
  await openMap(page);
  await page.getByRole('button', { name: 'Szukaj tutaj' }).click();
  await page.getByRole('button', { name: 'Pokaż listę' }).click();
  // The word boundary after the 1 keeps a name such as "Kraków 10" from matching.
  await page.getByRole('button', { name: /^Salon Zorvo Kraków 1\b/ }).click();
  await expect(page.getByRole('heading', { name: 'Salon Zorvo Kraków 1' })).toBeVisible();
  await page.getByRole('button', { name: /^Zadzwoń/ }).click();
  // Comparing the whole list proves that the number was opened once and nothing else with it.
  expect(await page.evaluate(() => window.simulatedDevice!.opened)).toEqual(['tel:790500500']);

  // The back key closes the sheet first, then the map.
  await page.evaluate(() => window.simulatedDevice!.pressBack!());
  await expect(page.getByRole('heading', { name: 'Salon Zorvo Kraków 1' })).toBeHidden();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(page.getByRole('heading', { name: 'Uzyskaj potrzebną pomoc' })).toBeVisible();
});

test('the list takes the focus, and gives it back when Escape closes it', async ({ page }) => {
  await openMap(page);
  await page.getByRole('button', { name: 'Szukaj tutaj' }).click();
  const opener = page.getByRole('button', { name: 'Pokaż listę' });
  // Pressing a key on the button focuses it first, which gives the focus a definite place to
  // return to after Escape.
  await opener.press('Enter');
  await expect(page.getByRole('heading', { name: 'Pobliskie lokalizacje' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Pobliskie lokalizacje' })).toBeHidden();
  await expect(opener).toBeFocused();
});

test.describe("on a device with Huawei's services", () => {
  // This value replaces the outer device as a whole, so the location has to be named again.
  test.use({ device: { location, huaweiServices: true } });

  test('several shops in one place come apart, and the map stays where it is', async ({ page }) => {
    await openMap(page);
    const search = page.getByRole('button', { name: 'Szukaj tutaj' });
    // Zooming out three times brings the shops close enough together to be drawn as a group.
    for (let step = 0; step < 3; step++) await page.getByRole('button', { name: 'Oddal mapę' }).click();
    await search.click();
    // The search button goes away once the search is done, so waiting for that keeps the group
    // from being looked up too early.
    await expect(search).toBeHidden();
    const all = page.getByRole('button', { name: /więcej$/ });
    // The label is kept because other groups could appear after the click. Looking for this very
    // name tells whether the pressed group came apart.
    const name = await all.getAttribute('aria-label');
    await all.click();
    await expect(page.getByRole('button', { name: name! })).toBeHidden();
    // What is searched now is smaller than what the map still shows.
    await search.click();
    await page.getByRole('button', { name: 'Pokaż listę' }).click();
    await page
      .getByRole('button', { name: /^Salon/ })
      .first()
      .click();
    await expect(page.getByRole('heading', { name: /^Salon Zorvo Kraków/ })).toBeVisible();
  });
});
