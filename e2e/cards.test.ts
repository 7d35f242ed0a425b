/*
 * Adds and removes a payment card on the payment operator's page, which is shown in an iframe, and
 * leaves that page at awkward moments. `openCardPage` fills the form and stops at the operator's
 * button, so each test decides whether to press it or to go back. The last test comes to such a
 * page from an order instead.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './journey';

const pressBack = (page: Page) => page.evaluate(() => window.simulatedDevice!.pressBack!());

/** Up to the payment operator's page, whose button is returned. */
async function openCardPage(page: Page) {
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  await page.getByRole('tab', { name: 'Profil' }).click();
  await page.getByRole('button', { name: 'Zarządzanie kartą' }).click();
  await page.getByRole('button', { name: 'Ustaw metodę płatności' }).click();
  await page.getByLabel(/^Adres e-mail/).fill('piotr@example.com');
  await page
    .getByLabel(/^Adres e-mail/)
    .nth(1)
    .fill('piotr@example.com');
  await page.getByRole('checkbox', { name: /^Akceptuję regulamin/ }).click();
  // A locator is looked up when it is used, so it can be made before the iframe exists.
  const cardPage = page.frameLocator('iframe').getByRole('button', { name: /^Dodaj kartę/ });
  await page.getByRole('button', { name: 'Dodaj kartę' }).click();
  await cardPage.waitFor();
  return cardPage;
}

test('a payment card is added on the payment operator’s page, and removed again', async ({ page }) => {
  const cardPage = await openCardPage(page);

  // With nothing done the form is there again, as it was filled.
  await pressBack(page);
  await expect(page.getByRole('checkbox', { name: /^Akceptuję regulamin/ })).toBeChecked();
  // Nothing was done on the card page, so the app must not act as if a card were on its way.
  await expect(page.getByText('Karta jest dodawana...')).toHaveCount(0);
  await page.getByRole('button', { name: 'Dodaj kartę' }).click();
  await cardPage.click();
  await page.getByRole('heading', { name: 'Karta została dodana!' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();

  await page.getByRole('button', { name: /4242/ }).click();
  await page.getByRole('button', { name: 'Usuń kartę' }).click();
  await page.getByRole('heading', { name: 'Karta została usunięta!' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page.getByRole('button', { name: 'Ustaw metodę płatności' })).toBeVisible();
});

test('a card page that was left is not waited for, also when the card of the one before has come', async ({
  page,
  operator,
}) => {
  const cardPage = await openCardPage(page);
  const add = page.getByRole('button', { name: 'Dodaj kartę' });
  await operator.pace(600_000);
  // Set up before the press, as the failed request could otherwise be over before anyone listens.
  const isGiven = page.waitForEvent('requestfailed');
  // The request is carried out and its answer then thrown away: the operator has dealt with the
  // card, but the app sees a failure.
  await page.route(/\/card\/[\w-]+$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await cardPage.click();
  await isGiven;
  // From here on requests get their answers again, which the second visit needs.
  await page.unrouteAll();
  await pressBack(page);
  await add.waitFor();

  await operator.pace(0);
  await add.click();
  await cardPage.waitFor();
  // The second visit is left with nothing done, so the form must return at once. One more step
  // back then shows the card from the first visit.
  await pressBack(page);
  await expect(add).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole('button', { name: /4242/ })).toBeVisible();
});

test('whoever goes back from the card page of an order has the order before them, and it is put off by nothing', async ({
  page,
}) => {
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  await page.getByRole('tab', { name: /Usługi/ }).click();
  await page.getByRole('button', { name: 'Platformy streamingowe' }).click();
  await page.getByRole('button', { name: /Seriale/ }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  // Four fields share this label, numbered from 0, and all get the same address.
  for (const field of [0, 1, 2, 3])
    await page
      .getByLabel(/^Adres e-mail/)
      .nth(field)
      .fill('piotr@example.com');
  // `all()` does not wait but takes the checkboxes that are there; filling the fields above has
  // made sure that the form is shown.
  for (const terms of await page.getByRole('checkbox', { name: /^Akceptuję/ }).all()) await terms.click();
  const order = page.getByRole('button', { name: 'Zamawiam i płacę' });
  await order.click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Anuluj' }).waitFor();

  await pressBack(page);
  // Coming back must free the button again, and so must leaving the order and opening it anew, as
  // the steps below do.
  await expect(order).toBeEnabled();
  await pressBack(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await expect(order).toBeEnabled();
});
