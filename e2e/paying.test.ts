import { expect, open, signIn, test } from './journey';

test.beforeEach(async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /Płatności/ }).click();
  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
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
  expect(events.map(({ body }) => JSON.parse(body) as object)).toContainEqual(
    expect.objectContaining({ eventType: 'payment_click', paymentTapSource: 'PaymentsMainView' }),
  );
});

test('a refused payment says so, and the bills can be paid anew', async ({ page }) => {
  await page.frameLocator('iframe').getByRole('button', { name: 'Odrzuć płatność' }).click();
  await page.getByRole('heading', { name: 'Płatność nieudana' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Zapłać 155,00 zł' })).toBeVisible();
});

test('whoever closed the app on the operator’s page hears before paying again that the bills are paid', async ({
  page,
  operator,
}) => {
  // The bills ask for the money until it is booked.
  await operator.pace(600_000);
  await page.frameLocator('iframe').getByRole('button', { name: 'Zapłać 155,00 zł' }).click();
  const status = { method: 'GET', path: '/api/v1/payment/transaction/status', status: 200 };
  await operator.answer({ ...status, body: { status: 'success' } });

  await open(page);
  await page.getByLabel('Adres e-mail').fill('anna@example.com');
  await page.getByLabel('Hasło').fill('haslo-anny');
  await page.getByRole('button', { name: 'Zaloguj się', exact: true }).click();
  await page.getByRole('button', { name: 'Opłać teraz' }).click();
  await expect(page.getByText(/^Płatność została zrealizowana/)).toBeVisible();
});
