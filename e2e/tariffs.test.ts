/*
 * Follows the change of a tariff plan for a prepaid number that is short of money, a number with a
 * contract and an expired one. In the first test the order stays open until the operator is told
 * to hurry, and the app learns of it only by asking again.
 */
import { expect, signIn, test } from './journey';

test('a prepaid number changes its tariff plan, once there is money for it', async ({ page, operator }) => {
  // Slows the operator down so that the open order can be seen; pace(0) further down lets it come
  // through.
  await operator.pace(60_000);
  // Nothing tells the app that a change has come through.
  await page.route('**/operator/push-stream', (route) => route.abort());
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const openPlan = async () => {
    await page.getByRole('tab', { name: 'Profil' }).click();
    await button('Plan taryfowy').click();
  };
  // With the push stream cut, leaving the screen and coming back is what brings the new state.
  const openPlanAnew = async () => {
    await button('Wstecz').click();
    await openPlan();
  };
  await openPlan();
  await page.getByRole('heading', { name: 'Plan M' }).waitFor();
  await button('Pokaż wszystkie plany').click();
  await page.getByRole('radio', { name: 'Plan L' }).click();
  await button('Zmień taryfę').click();
  // Runs twice: the first time it ends at the offer to top up, the second time, with the money
  // there, the order is accepted.
  const order = async () => {
    await expect(page.getByRole('main').getByText('10,00 zł')).toBeVisible();
    await button('Zmień taryfę').last().click();
    await page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }).click();
    await button('Potwierdzam zmianę taryfy').click();
  };
  await order();
  await button('Doładuj').click();
  // The payment page lies in an iframe, which locators of the page itself do not look into.
  await page.frameLocator('iframe').getByRole('button', { name: 'Doładuj' }).click();
  await order();
  await page.getByRole('heading', { name: 'Zmiana taryfy na “Plan L” oczekuje na realizację' }).waitFor();
  await button('Zamknij').click();

  await openPlan();
  await expect(page.getByRole('heading', { name: /oczekuje na realizację/ })).toBeVisible();
  // While one order is open, the way to the other plans is closed.
  await expect(button('Pokaż wszystkie plany')).toBeHidden();

  // Three minutes pass on the page's clock only. That must not make the app drop the notice while
  // the operator has not finished.
  await page.clock.fastForward(3 * 60_000);
  await openPlanAnew();
  await expect(page.getByRole('heading', { name: /oczekuje na realizację/ })).toBeVisible();
  await operator.pace(0);
  await openPlanAnew();
  await expect(page.getByRole('heading', { name: 'Plan L' })).toBeVisible();
});

test('a number with a contract is offered no top-up in place of other plans', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: '600 100 101' }).click();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await page.getByRole('tab', { name: 'Profil' }).click();
  await page.getByRole('button', { name: 'Plan taryfowy' }).click();
  await page.getByRole('button', { name: 'Pokaż wszystkie plany' }).click();
  // Seeing the chat button first proves that the screen is drawn; toBeHidden would also pass on a
  // screen that is still empty.
  await expect(page.getByRole('button', { name: 'Czat z konsultantem' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Doładuj' })).toBeHidden();
});

test('an expired number is told why it cannot change its plan, and finds the plans once it is topped up', async ({
  page,
}) => {
  await signIn(page, 'kamil@example.com', 'haslo-kamila');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await page.getByRole('tab', { name: 'Profil' }).click();
  await button('Plan taryfowy').click();
  await page.getByRole('radio', { name: /600 120 102/ }).click();
  await button('Gotowe').click();
  await button('Pokaż wszystkie plany').click();
  await expect(page.getByRole('heading', { name: 'Zmiana taryfy' })).toBeVisible();
  await expect(page.getByText('Twój numer stracił ważność')).toBeVisible();
  await button('Doładuj').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Doładuj' }).click();
  // The way back from the payment ends at the plan again, and the same button now leads to the
  // plans instead of the refusal.
  await button('Pokaż wszystkie plany').click();
  await expect(page.getByRole('radio', { name: 'Plan L' })).toBeVisible();
});
