/*
 * Asks for a call about a contract, once from the help tab and once from a banner. The first
 * journey sends the form and compares what the operator received with what was entered; the second
 * stops at the form, which has to hold the number already.
 */
import { expect, signIn, test } from './journey';

test('who would like a new contract is called back', async ({ page, operator }) => {
  await signIn(page);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await page.getByRole('tab', { name: /^Pomoc/ }).click();
  await button(/^Oferta Zorvo/).click();
  await button('Nowa umowa').click();
  await page.getByLabel(/^Numer telefonu kontaktowego/).fill('600100101');
  await page.getByRole('checkbox', { name: /^Zaznacz wszystkie zgody/ }).click();
  await button('Zaplanuj połączenie').click();
  await button('Potwierdzam').click();
  await expect(page.getByRole('heading', { name: 'Potwierdzenie rozmowy telefonicznej' })).toBeVisible();
  // The confirmation is on the screen by now, so the request has been made and one look at the
  // list is enough.
  const sent = (await operator.requests()).find(
    ({ method, path }) => method === 'POST' && path === '/api/v1/contact/lead',
  );
  // The nine digits that were typed go out with the country code 48 in front.
  expect(JSON.parse(sent?.body ?? '')).toMatchObject({
    contactMsisdn: '48600100101',
    formType: 'Nowa umowa',
  });
  await button('Zamknij').click();
  await expect(page.getByRole('heading', { name: 'Uzyskaj potrzebną pomoc' })).toBeVisible();
});

test('a contract that ends is renewed from a banner, for the number that has it', async ({ page }) => {
  await signIn(page);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await button(/Więcej internetu/)
    .first()
    .click();
  await button('Przedłuż umowę').click();
  await button(/^Oferta Zorvo/).click();
  // Nothing was typed here, so the number has to come from the banner's contract.
  await expect(page.getByLabel(/^Numer telefonu kontaktowego/)).toHaveValue('600100102');
});
