/*
 * Follows messages from their arrival until they are read or deleted: a push, the answer to a
 * contact form, and a push about a number while the accounts cannot be loaded. The first push
 * comes through the operator, the last one straight through the simulated device, and in both
 * journeys the permission is granted first. Jumps of the page's clock replace the waiting for what
 * the app does after a time.
 */
import { expect, signIn, tap, test, turn } from './journey';

test('a push message waits behind the bell, opens and goes', async ({ page, operator }) => {
  await signIn(page);
  await expect(page.getByRole('heading', { name: /^Cześć/ })).toBeVisible();
  // The customer allows notifications in the system's settings and comes back.
  await page.evaluate(() => void (window.simulatedDevice!.pushPermission = 'granted'));
  await page.getByRole('button', { name: '600 100 101' }).click();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await page.clock.fastForward(1_500);

  await operator.push({
    messageId: 'm1',
    notification: { title: 'Faktura za maj', body: 'Masz nową fakturę.' },
    data: { deeplink: 'app://home' },
  });
  // The banner and the entry behind the bell have the same name, so one locator serves for both.
  // It has to be seen to vanish before the bell is pressed, or the later click could land on the
  // banner.
  const message = page.getByRole('button', { name: /^Faktura za maj/ });
  await expect(message).toBeVisible();
  await page.clock.fastForward(2_500);
  await expect(message).toBeHidden();
  await page.getByRole('button', { name: /masz nowe wiadomości/i }).click();
  await message.click();
  await expect(page.getByRole('heading', { name: 'Faktura za maj' })).toBeVisible();
  await page.getByRole('button', { name: 'Usuń', exact: true }).click();
  await expect(page.getByText('Brak nowych komunikatów do wyświetlenia.')).toBeVisible();
});

test('the answer to a question stands in the inbox, and is no longer new once read', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Pomoc/ }).click();
  await page.getByRole('button', { name: /Formularz kontaktowy/ }).click();
  await page.getByRole('radio', { name: '600 100 102' }).click();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  // The frame is looked up at each use, so this one constant serves the form here and the inbox
  // further down.
  const web = page.frameLocator('iframe');
  await web.getByLabel('W czym możemy pomóc?').fill('Jak włączyć roaming?');
  await web.getByRole('button', { name: 'Wyślij' }).click();
  await web.getByRole('link', { name: 'Zamknij' }).click();

  await page.getByRole('button', { name: /Skrzynka kontaktowa/ }).click();
  await expect(web.getByText('Dostaliśmy Twoje zgłoszenie.')).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  // Waits for the help screen to be back. Without it, the check for the missing hint could pass on
  // the screen that is being left.
  await expect(page.getByRole('button', { name: /Skrzynka kontaktowa/ })).toBeVisible();
  await expect(page.getByText('Masz nowe wiadomości')).toBeHidden();
});

test.describe('without the accounts', () => {
  // The refused accounts make the app write an error to the console, for which the page fixture
  // would fail the journey. Only texts that begin like this are let through.
  test.use({ expectedError: /^Error with fetching data/ });

  test('a message about a number asks for them again, and leads on', async ({ page, operator }) => {
    // Stands until answerAll below takes it back, so the message arrives and is opened while there
    // are no accounts.
    await operator.answer({ method: 'GET', path: '/api/v1/sso/client', status: 500, body: { status: 500 } });
    await signIn(page);
    await page.getByRole('button', { name: 'Spróbuj ponownie' }).waitFor();
    // This earlier link is for 600100101, while the end expects 600 100 103, the number of the
    // message that the customer opens.
    await tap(page, 'app://top_up?msisdn=600100101');
    await page.evaluate(() => void (window.simulatedDevice!.pushPermission = 'granted'));
    // Going away and coming back gives the app the occasion to notice the permission that was
    // changed meanwhile.
    await turn(page, 'hidden');
    await turn(page, 'visible');
    await page.evaluate(() => {
      const data = { deeplink: 'app://top_up?msisdn=600100103' };
      window.simulatedDevice!.receivePush!(
        { messageId: 'm1', notification: { title: 'Niski stan konta' }, data },
        'foreground',
      );
    });
    const message = page.getByRole('button', { name: /^Niski stan konta/ });
    await message.waitFor();
    await page.clock.fastForward(2_500);
    await expect(message).toBeHidden();
    await page.getByRole('button', { name: /masz nowe wiadomości/i }).click();
    await message.click();
    // The accounts can be loaded from here on, so the next press leads somewhere only if the app
    // asks for them again.
    await operator.answerAll();
    await page.getByRole('button', { name: 'Przejdź' }).click();
    await expect(page.getByRole('button', { name: /^Mój numer 600 100 103/ })).toBeVisible();
    await page.getByRole('button', { name: 'Wstecz' }).click();
    await expect(page.getByRole('button', { name: 'Przejdź' })).toBeVisible();
  });
});
