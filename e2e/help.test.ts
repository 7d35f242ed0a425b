/*
 * Opens customer care from the help screen, once with a question about a number and once for the
 * common questions, and checks that closing either leads back. Both are shown in a frame, and the
 * locator for it looks the frame up anew at each use.
 */
import { expect, signIn, test } from './journey';

test('a question about a number goes to customer care and leads back to the help screen', async ({
  page,
  operator,
}) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Pomoc/ }).click();
  const title = page.getByRole('heading', { name: 'Uzyskaj potrzebną pomoc' });
  await expect(title).toBeVisible();
  const form = page.getByRole('button', { name: /Formularz kontaktowy/ });

  // Who turns back at the choice of a number asked for nothing.
  await form.click();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await form.click();
  await page.getByRole('radio', { name: '600 100 102' }).click();
  await page.getByRole('button', { name: 'Gotowe' }).click();

  const web = page.frameLocator('iframe');
  await web.getByLabel('W czym możemy pomóc?').fill('Jak włączyć roaming?');
  await web.getByRole('button', { name: 'Wyślij' }).click();
  await web.getByRole('link', { name: 'Zamknij' }).click();
  await expect(title).toBeVisible();
  // One entry in the list proves two things: the number that was chosen is sent with its country
  // code, and the first try, which ended at the choice, has sent nothing.
  const asked = (await operator.requests()).filter(({ path }) => path === '/api/v1/contact/authorization');
  expect(asked.map(({ body }) => JSON.parse(body) as object)).toEqual([
    { msisdn: '48600100102', channel: 'contact_form' },
  ]);

  await page.getByRole('button', { name: /Najczęściej zadawane pytania/ }).click();
  await web.getByRole('link', { name: 'Zamknij' }).click();
  await expect(title).toBeVisible();
});
