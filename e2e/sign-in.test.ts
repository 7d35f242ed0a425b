/*
 * Tests signing in with a password, from the form onwards: beforeEach opens the app and answers
 * the questions that come before it. The operator's list of requests shows how many sign-ins left
 * the page.
 */
import { declineOffers, expect, open, test } from './journey';

const login = 'anna@example.com';
const password = 'haslo-anny';

test.beforeEach(async ({ page }) => {
  await open(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('heading', { name: 'Czy masz już Konto Zorvo?' }).waitFor();
  await page.getByRole('button', { name: 'Tak' }).click();
});

/**
 * Counts by path alone, so refused sign-ins are counted as well as successful ones.
 */
const tokenRequests = async (operator: { requests: () => Promise<{ path: string }[]> }) =>
  (await operator.requests()).filter(({ path }) => path === '/oauth/v1/token').length;

test('a wrong password is told, and the form takes the right one', async ({ page, operator }) => {
  // exact keeps out the button for the other account, whose name begins with the same words.
  await page.getByRole('button', { name: 'Zaloguj się', exact: true }).click();
  await expect(page.getByText('Niepoprawny adres e-mail')).toBeVisible();
  await expect(page.getByText('Podaj hasło')).toBeVisible();
  // Zero shows that empty fields are caught in the page, before a request is sent.
  expect(await tokenRequests(operator)).toBe(0);

  await page.getByLabel('Adres e-mail').fill(login);
  // Enter in the first field moves on to the password.
  await page.getByLabel('Adres e-mail').press('Enter');
  await expect(page.getByLabel('Hasło')).toBeFocused();
  await page.getByLabel('Hasło').fill('haslo-piotra');
  await page.getByLabel('Hasło').press('Enter');
  await expect(page.getByText('Niepoprawny login lub hasło')).toBeVisible();
  await page.getByRole('button', { name: 'Rozumiem' }).click();

  // Only the password is filled in again, so the e-mail address must have stayed in the form after
  // the refusal.
  await page.getByLabel('Hasło').fill(password);
  await page.getByLabel('Hasło').press('Enter');
  await declineOffers(page);
  await expect(page.getByRole('heading', { name: 'Cześć, Anno!' })).toBeVisible();
});

test('however often the button is pressed, one session opens', async ({ page, operator }) => {
  await page.getByLabel('Adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
  // The three clicks run in one go inside the page, so no answer can arrive between them. Clicks
  // by Playwright would each wait until the button can be used, and could hide a double sign-in.
  await page
    .getByRole('button', { name: 'Zaloguj się', exact: true })
    .evaluate((button: HTMLElement) => [1, 2, 3].forEach(() => button.click()));
  await declineOffers(page);
  await expect(page.getByRole('heading', { name: 'Cześć, Anno!' })).toBeVisible();
  expect(await tokenRequests(operator)).toBe(1);
});

test('a pay-TV customer signs in to the other account', async ({ page }) => {
  await page.getByRole('button', { name: 'Zaloguj się Kontem Sevrabox' }).click();
  await expect(page.getByRole('heading', { name: 'Zaloguj się do Konta Sevrabox' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Nie pamiętam hasła' })).toBeHidden();
  await page.getByLabel('Adres e-mail').fill('telewizja@example.com');
  await page.getByLabel('Hasło').fill('haslo-telewizja');
  await page.getByRole('button', { name: 'Zaloguj się', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Zanim zaczniemy' })).toBeVisible();
});
