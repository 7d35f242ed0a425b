/*
 * Orders a monthly top-up for a number from the phone book, confirms it with a code and cancels it
 * again in the history. It is one long path, in which each step builds on the one before.
 */
import { expect, signIn, test } from './journey';

test.use({ device: { contacts: [{ name: 'Babcia', phoneNumbers: ['600 200 101'] }] } });

test('a number from the phone book is topped up every month, until the customer resigns', async ({
  page,
  operator,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: /600 100 101/ }).click();
  await page.getByRole('button', { name: 'Usługi dodatkowe' }).click();
  const topUps = page.getByRole('button', { name: 'Doładowanie Zorvo na Kartę' });
  await topUps.click();
  await page.getByText('Wyszukaj w książce telefonicznej').click();
  // A keyboard that suggests the word adds a blank.
  await page.getByLabel('Szukaj').click();
  // The search has to find the contact although the case differs and a blank follows.
  await page.keyboard.type('babcia ');
  await page.getByRole('radio', { name: /Babcia/ }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  const number = page.getByRole('textbox', { name: 'Numer telefonu' });
  // A digit too many stands there until it is deleted.
  await number.press('Home');
  // Typed in front, the 7 makes 7600200101, ten digits, so the next step is refused with a hint.
  await page.keyboard.type('7');
  await page.getByRole('radio', { name: /20/ }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await expect(page.getByText('Wpisz 9 cyfrowy numer telefonu')).toBeVisible();
  await number.press('Home');
  await number.press('Delete');
  await expect(number).toHaveValue('600200101');
  await page.getByRole('button', { name: 'Dalej' }).click();

  await page.getByRole('heading', { name: '4-cyfrowy kod' }).waitFor();
  const [sent] = await operator.codes();
  // Typed without choosing a field, so the code screen must have taken the focus itself. If no
  // code was sent, nothing is typed and the next wait fails.
  await page.keyboard.type(sent?.code ?? '');
  await page.getByRole('heading', { name: 'Doładowanie numeru zostało zlecone do realizacji' }).waitFor();
  await page.getByRole('button', { name: 'Zamknij' }).click();

  await topUps.click();
  await page.getByRole('button', { name: 'Historia doładowań' }).click();
  await page.getByRole('button', { name: /^Doładowanie cykliczne.*600 200 101/ }).click();
  await page.getByRole('button', { name: 'Zrezygnuj' }).click();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  // The entry stays in the history as text but is no longer a button, so there is nothing left to
  // cancel.
  await expect(page.getByText('Doładowanie cykliczne')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Doładowanie cykliczne/ })).toHaveCount(0);
});
