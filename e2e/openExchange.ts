import type { Page } from '@playwright/test';

/** Starts the exchange of a card. The menu does not let anyone in before it knows the customer's cards. */
export async function openExchange(page: Page) {
  const answers = [/\/sim-cards$/, /\/e-sim\/eligibility$/].map((path) => page.waitForResponse(path));
  await page.getByRole('tab', { name: 'Profil' }).click();
  await Promise.all(answers);
  await page.getByRole('button', { name: 'Wymień kartę na eSIM' }).click();
}
