import type { Page } from '@playwright/test';

/** From the home screen to the security settings. */
export async function openSecurity(page: Page) {
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await page.getByRole('button', { name: 'Bezpieczeństwo' }).click();
  await page.getByRole('heading', { name: 'Bezpieczeństwo' }).first().waitFor();
}
