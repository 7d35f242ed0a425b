/*
 * Takes a new customer through the regulations, first without the needed ticks and then with them,
 * and signs in a second time to see that they are not asked for again.
 */
import { expect, open, test } from './journey';

test('a new customer accepts the regulations once, and not by accident', async ({ page, operator }) => {
  const signIn = async () => {
    await page.getByLabel('Adres e-mail').fill('telewizja@example.com');
    await page.getByLabel('Hasło').fill('haslo-telewizja');
    await page.getByLabel('Hasło').press('Enter');
  };
  await open(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Tak' }).click();
  await page.getByRole('button', { name: 'Zaloguj się Kontem Sevrabox' }).click();
  await signIn();

  const accept = page.getByRole('button', { name: 'Zapoznałem się i akceptuję!' });
  await accept.click();
  await expect(page.getByText('Zaakceptuj regulamin')).toBeVisible();
  await expect(page.getByText(/^Potwierdzenie zgody jest niezbędne/)).toBeVisible();

  await page.getByRole('checkbox', { name: /Wspólne logowanie/ }).click();
  await page.getByRole('checkbox', { name: /Akceptuję|Zaakceptuj|regulamin/i }).click();
  // Two clicks within one call, to see that the acceptance is sent once.
  await accept.evaluate((button: HTMLElement) => [1, 2].forEach(() => button.click()));
  const offer = page.getByRole('heading', { name: 'Kod PIN' });
  await offer.waitFor();
  const sent = (await operator.requests()).filter(({ method }) => method === 'POST').map(({ path }) => path);
  // The comparison covers number and order: each request went out a single time, the consents
  // before the regulations.
  expect(sent.filter((path) => /statues|cross-domain/.test(path))).toEqual([
    '/api/v1/sso/cross-domain-login/consents',
    '/api/v1/sso/statues',
  ]);

  await open(page);
  await signIn();
  // The offer follows the sign-in directly, with no regulations in between.
  await offer.waitFor();
});
