import type { Page } from '@playwright/test';

/** Starts the exchange of a card. */
export async function openExchange(page: Page) {
  await page.getByRole('tab', { name: 'Profil' }).click();
  await page.getByRole('button', { name: 'Wymień kartę na eSIM' }).click();
}
