/*
 * Covers paying bills on the operator's page, which the app shows in an iframe: paid, refused,
 * left without paying, and paid just as the connection drops. Every test starts on that page,
 * because the shared setup signs in and chooses a payment method first. The simulated device
 * supplies the back button and the state of the connection.
 */
import { expect, signIn, test } from './journey';

test.beforeEach(async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /Płatności/ }).click();
  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
  // Both screens have a button of the same name. Without this wait the second press could hit the
  // first screen's button again.
  await page.getByRole('heading', { name: 'Wybierz metodę płatności' }).waitFor();
  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
});

test('bills are paid on the operator’s page, and nothing is owed any more', async ({ page, operator }) => {
  await page.frameLocator('iframe').getByRole('button', { name: 'Zapłać 155,00 zł' }).click();
  await page.getByRole('heading', { name: 'Dziękujemy za wpłatę!' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();

  await expect(page.getByText('Wszystkie rachunki masz opłacone')).toBeVisible();
  await page.getByRole('tab', { name: /Start/ }).click();
  await expect(page.getByRole('button', { name: /600 100 101/ }).first()).toBeVisible();
  await expect(page.getByText('155,00 zł')).toHaveCount(0);

  const events = (await operator.requests()).filter(({ path }) => path === '/api/v2/event');
  // Other events and further fields are allowed; one event with these two values is enough.
  expect(events.map(({ body }) => JSON.parse(body) as object)).toContainEqual(
    expect.objectContaining({ eventType: 'payment_click', paymentTapSource: 'PaymentsMainView' }),
  );
});

test('a refused payment says so, and the bills can be paid anew', async ({ page }) => {
  await page.frameLocator('iframe').getByRole('button', { name: 'Odrzuć płatność' }).click();
  await page.getByRole('heading', { name: 'Płatność nieudana' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  // Once from the list of bills to the choice of a method, once from there to the operator's page.
  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Zapłać 155,00 zł' })).toBeVisible();
});

test('whoever goes back from the operator’s page without paying chooses a method again, and is told nothing', async ({
  page,
}) => {
  const payment = page.frameLocator('iframe').getByRole('button', { name: 'Zapłać 155,00 zł' });
  await payment.waitFor();
  await page.evaluate(() => window.simulatedDevice!.pressBack!());
  await expect(page.getByRole('heading', { name: 'Wybierz metodę płatności' })).toBeVisible();
  await expect(page.getByText(/weryfikacja|potwierdzenie/)).toHaveCount(0);

  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
  await payment.waitFor();
});

test('who pays as the connection goes is not asked for the money again, but told once it is back', async ({
  page,
}) => {
  const payment = page.frameLocator('iframe').getByRole('button', { name: 'Zapłać 155,00 zł' });
  await payment.waitFor();
  // The order matters: the request first reaches the operator, so the money is paid, then the
  // connection goes, and only then is the answer withheld from the page. Aborting without the
  // fetch would leave the bill unpaid.
  await page.route(/\/payment\/[\w-]+$/, async (route) => {
    await route.fetch();
    await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
    await route.abort();
  });
  await payment.click();
  // The connection changes only after the operator has had the payment, so going back cannot come
  // too early.
  await page.waitForFunction(() => window.simulatedDevice!.connection === 'none');
  await page.evaluate(() => window.simulatedDevice!.pressBack!());
  await expect(page.getByRole('heading', { name: /^Trwa weryfikacja/ })).toBeVisible();

  await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
  // Moves the page's clock on, so the app's timers come due without the test waiting 19 real
  // seconds.
  await page.clock.fastForward(19_000);
  await expect(page.getByRole('heading', { name: 'Dziękujemy za wpłatę!' })).toBeVisible();
});
