/*
 * Takes a test through the exchange of a card for an eSIM by pressing what a user would press.
 * openExchange ends on the first screen of the exchange, while proveExchange expects the choice of
 * a device to be showing already, so any step between the two is the caller's.
 */
import { expect, type Page } from '@playwright/test';

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

/** Starts the exchange of a card. */
export async function openExchange(page: Page) {
  await page.getByRole('tab', { name: 'Profil' }).click();
  await press(page, 'Wymień kartę na eSIM');
}

/** From the choice of the device to the last question, with the terms accepted. */
export async function proveExchange(page: Page, device: string) {
  const codes = async () => (await (await page.request.get('/operator/codes')).json()) as { code: string }[];
  await page.getByRole('radio', { name: device }).click();
  await press(page, 'Dalej');
  await page.getByRole('heading', { name: 'Rozpoczynasz wymianę na eSIM' }).waitFor();
  // Counted before the press that sends a code. The poll then waits for one more, so the first
  // entry read afterwards is the new code.
  const { length } = await codes();
  await press(page, 'Dalej');
  await expect.poll(async () => (await codes()).length).toBe(length + 1);
  await page.getByLabel(/cyfrę kodu numer 1 /).fill((await codes())[0]?.code ?? '');
  await press(page, 'Rozumiem i kontynuuję');
  await press(page, 'Dalej');
  const addresses = page.getByLabel(/^Adres e-mail/);
  await addresses.first().fill('anna@example.com');
  await addresses.nth(1).fill('anna@example.com');
  await page.getByRole('checkbox', { name: /^Akceptuję regulamin/ }).click();
}
