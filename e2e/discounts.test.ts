/*
 * Follows one customer from the profile to the discounts of a number, and on to what earns them.
 * The first two tests earn 5,00 zł, by consents and by an electronic invoice, and are registered
 * through atEachPace. The third checks that a message opens the full list of consents even while
 * the shorter one is on the screen.
 */
import { atEachPace, expect, signIn, test } from './journey';

atEachPace(() => {
  test('consents earn a discount, which shows as soon as the last is given', async ({ page }) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
    await signIn(page, 'ewa@example.com', 'haslo-ewy');
    await page.getByRole('tab', { name: /^Profil/ }).click();
    await press('Rabaty');
    await press(/^600 300 101, Rabat za .* 0,00 zł/);
    await press(/^Zgody marketingowe/);
    await expect(page.getByText('Chcesz zdobyć bonus?')).toBeVisible();
    for (const consent of ['Oferty przez telefon i SMS', 'Oferty na adres e-mail']) {
      await page.getByText(consent).click();
      await press('Wyraź zgodę');
      await page.getByText(/^Zlecenie wyrażenia zgody/).waitFor();
      // A jump reaches only timers that are already set, so the message about the order has to
      // show first.
      await page.clock.fastForward(5000);
      await press('Gotowe');
    }
    await press('Wstecz');
    await expect(page.getByText('Rabat za zgody marketingowe')).toBeVisible();
    await press('Zamknij');
    await expect(page.getByText('5,00 zł')).toBeVisible();
  });
});

atEachPace(() => {
  test('an invoice by e-mail earns a discount, and the way leads back to it', async ({ page }) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
    await signIn(page, 'ewa@example.com', 'haslo-ewy');
    await page.getByRole('tab', { name: /^Profil/ }).click();
    await press('Rabaty');
    await press(/^600 300 101, Rabat za/);
    await press(/^Obsługa elektroniczna/);
    await page.getByRole('checkbox', { name: /^Zielona faktura/ }).click();
    const addresses = page.getByLabel(/^Adres e-mail/);
    // Filling without first() or nth() fails if several fields match, so there is one field at
    // this point. The second comes after an address was typed. The two differ at first, eva and
    // ewa, until the first is corrected.
    await addresses.fill('eva@example.com');
    await addresses.nth(1).fill('ewa@example.com');
    await addresses.first().fill('ewa@example.com');
    await press('Potwierdzam');
    await expect(page.getByText(/^Aktywacja Zielonej Faktury/)).toBeVisible();
    await press('Zamknij');
    await expect(page.getByText('Rabat odbierany w Tarvik')).toBeVisible();
    await press('Zamknij');
    await expect(page.getByText('5,00 zł')).toBeVisible();
    await expect(page.getByRole('button', { name: /^Obsługa elektroniczna/ })).toHaveCount(0);
  });
});

test('a message leads to all consents, also from those that earn a discount', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await signIn(page, 'ewa@example.com', 'haslo-ewy');
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await press('Rabaty');
  await press(/^600 300 101, Rabat za/);
  await press(/^Zgody marketingowe/);
  // This consent earns no discount, so it tells the full list from the short one.
  const other = page.getByText('Dane o korzystaniu z usług');
  await page.getByText('Oferty na adres e-mail').click();
  await expect(page.getByRole('button', { name: 'Wyraź zgodę' })).toBeVisible();
  await expect(other).toBeHidden();

  // Hands the page a message as if it had been tapped; its deeplink names the list to open.
  await page.evaluate(() =>
    window.simulatedDevice!.receivePush!(
      { notification: { title: 'Zgody' }, data: { deeplink: 'app://consents_list' } },
      'tapped',
    ),
  );
  await expect(other).toBeVisible();
});
