/*
 * Opens app links at various moments and checks which screen appears, for which number, and what
 * lies beneath it. Most links come as a tapped notification during the journey; one is there from
 * the start of the app. The steps back after a link matter as much as the link itself, since they
 * show that the screens below kept their place and their number. Where a link comes during a
 * payment or an order, the journey first makes sure that this is under way.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, tap, test } from './journey';

const home = (page: Page) => page.getByRole('heading', { name: /^Cześć/ });
const paymentsOf = (page: Page, number: string) =>
  page.getByRole('button', { name: new RegExp(`^Mój numer ${number}`) });
const picker = (page: Page) => page.getByRole('heading', { name: /^Wybierz numer/ });

/**
 * Presses the device's own back button, not one on the screen, so it also works where no "Wstecz"
 * is in sight.
 */
const goBack = (page: Page) => page.evaluate(() => window.simulatedDevice!.pressBack!());

test('a link opens its screen for the right number', async ({ page }) => {
  await signIn(page);
  await expect(home(page)).toBeVisible();

  // A contract with a regular top-up takes others, too.
  await tap(page, 'app://top_up?msisdn=600100104');
  await expect(paymentsOf(page, '600 100 104')).toBeVisible();
  const topUp = page.getByRole('button', { name: 'Doładuj konto' });
  await expect(topUp).toBeVisible();
  // It does so, too, where the screen is open at another tab.
  await page.getByText('Pakiety i Usługi', { exact: true }).last().click();
  await expect(topUp).toBeHidden();
  await tap(page, 'app://top_up?msisdn=600100104');
  await expect(topUp).toBeVisible();
  // A single step back reaches the home screen, so the second link did not lay another screen over
  // the first.
  await goBack(page);
  await expect(home(page)).toBeVisible();

  // Of several numbers the customer chooses one.
  await tap(page, 'app://lead?id=oferta');
  await expect(picker(page)).toBeVisible();
  await page.getByRole('radio', { name: '600 100 102' }).click();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  await expect(picker(page)).toBeHidden();
  // A closed picker alone could mean that the choice was dropped. With the home screen covered,
  // too, the link has led on.
  await expect(home(page)).toBeHidden();

  // An instalment agreement has no use for a product.
  await tap(page, 'app://product?id=NET10');
  // Waits until the picker shows its numbers, because the count of zero below would also hold
  // before they are drawn. The filter passes over what is in the document but not in sight.
  await page.getByRole('radio', { name: '600 100 102' }).locator('visible=true').waitFor();
  await expect(page.getByRole('radio', { name: /^RAT/ }).locator('visible=true')).toHaveCount(0);
});

test('a link for another kind of number says that there is none', async ({ page }) => {
  await signIn(page, 'ewa@example.com', 'haslo-ewy');
  await expect(home(page)).toBeVisible();
  await tap(page, 'app://change_tariff?msisdn=600300101');
  // The link names a number outright, yet the customer gets this message instead of a tariff
  // screen.
  await expect(page.getByRole('heading', { name: 'Brak numerów do wyboru' })).toBeVisible();
});

test('a link leads on from a web page, too', async ({ page }) => {
  await signIn(page, 'ewa@example.com', 'haslo-ewy');
  await page.getByRole('tab', { name: /^Płatności/ }).click();
  await page.getByText('Na Kartę', { exact: true }).click();
  await page.getByRole('button', { name: /^Sprawdź naszą ofertę na kartę/ }).click();
  await expect(page.frameLocator('iframe').getByRole('heading')).toBeVisible();
  await tap(page, 'app://consents_list?msisdn=600300101');
  await expect(page.getByText('Oferty na adres e-mail')).toBeVisible();
});

test('a link waits until a top-up is paid', async ({ page }) => {
  await signIn(page, 'kamil@example.com', 'haslo-kamila');
  await page.getByRole('tab', { name: /^Płatności/ }).click();
  await page.getByRole('radio', { name: /600 120 103/ }).click();
  await page.getByRole('button', { name: 'Doładuj', exact: true }).click();
  const site = page.frameLocator('iframe');
  // The site has loaded with its number, so the tap below falls into an open top-up.
  await expect(site.getByLabel('Numer telefonu')).toHaveValue('600120103');
  await tap(page, 'app://top_up?msisdn=600120101');
  await site.getByRole('button', { name: 'Doładuj' }).click();
  // Appears only after the press on the site's button. The top-up was for 600 120 103, the link
  // that waited is for 600 120 101.
  await expect(paymentsOf(page, '600 120 101')).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('radio', { name: '600 120 103 25,00 zł' })).toBeVisible();
});

test('the areas of the home screen keep their number, whatever a link or a bill is about', async ({
  page,
}) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Płatności/ }).click();
  await page.getByText('Na Kartę', { exact: true }).click();
  const number = page.getByRole('radio', { name: /600 100 104/ });
  await number.click();

  await tap(page, 'app://consents_list?msisdn=600100101');
  await expect(page.getByText('Oferty na adres e-mail')).toBeVisible();
  await goBack(page);
  await expect(page.getByText('Oferty na adres e-mail')).toBeHidden();
  // The link was about 600100101, but the choice made before it still stands.
  await expect(number).toBeChecked();

  await page.getByText('Abonament', { exact: true }).click();
  await page
    .getByRole('button', { name: /^Rachunek za/ })
    .first()
    .click();
  await expect(page.getByText('Dokumenty finansowe')).toBeVisible();
  await goBack(page);
  await page.getByRole('tab', { name: /^Usługi/ }).click();
  // The bill opened in between belongs to the other kind of number, and the services still show
  // the one chosen among the prepaid.
  await expect(page.getByRole('button', { name: /600 100 104, zmień numer/ })).toBeVisible();
});

test('links that wait for an order follow its outcome, and each screen has its own number', async ({
  page,
  operator,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: '600 100 103' }).click();
  await page.getByRole('button', { name: 'Pakiety', exact: true }).click();
  await page.getByRole('button', { name: /^Pakiet na weekend/ }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('checkbox', { name: /^Akceptuję regulamin usługi/ }).click();
  const refusal = { status: 400, errors: [{ code: 'insufficient_funds' }] };
  const path = '/api/v1/subscription/*/product/change';
  // Has to be set before the order is sent. The operator keeps the delay, so the two seconds that
  // each tap skips on the page's clock do not shorten it, and the links arrive while the order is
  // open.
  await operator.answer({ method: 'POST', path, status: 400, body: refusal, delay: 3000, times: 1 });
  await page.getByRole('button', { name: 'Zamawiam i płacę' }).click();
  await tap(page, 'app://product?id=NET10&msisdn=600100101');
  await tap(page, 'app://top_up?msisdn=600100103');
  await tap(page, 'app://consents_list?msisdn=600100101');

  // The links open in the order of their taps, each over the one before, so the steps back meet
  // them in reverse: consents for 600 100 101, the top-up for 600 100 103, the product for 600 100
  // 101, and at the bottom the refused order for 600 100 103.
  await expect(page.getByText('Oferty na adres e-mail')).toBeVisible();
  await goBack(page);
  await expect(paymentsOf(page, '600 100 103')).toBeVisible();
  await goBack(page);
  await expect(page.getByText('Dla numeru: 600 100 101').locator('visible=true')).toBeVisible();
  await goBack(page);
  await expect(page.getByText('Dla numeru: 600 100 103').locator('visible=true')).toBeVisible();
});

test.describe('started by a message', () => {
  const message = {
    messageId: '1',
    notification: { title: 'Doładuj' },
    data: { deeplink: 'app://top_up?msisdn=600100103' },
  };
  // The page fixture puts this in place before the app's own scripts run, so the message is there
  // at the start and the journey needs no tap.
  test.use({ device: { startedBy: message } });

  test('the app opens its link once the customer is home', async ({ page, context, operator }) => {
    await signIn(page);
    await expect(paymentsOf(page, '600 100 103')).toBeVisible();
    await goBack(page);
    await expect(home(page)).toBeVisible();

    const clicks = (await operator.requests()).filter(({ body }) => body.includes('push_notification_click'));
    expect(clicks.map(({ body }) => JSON.parse(body) as object)).toEqual([
      expect.objectContaining({ notificationTitle: 'Doładuj', redirectType: 'app', redirectPath: 'top_up' }),
    ]);
  });
});

test('what a link offers is ordered, and the product below is as it was', async ({ page }) => {
  await signIn(page, 'ewa@example.com', 'haslo-ewy');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await page.getByRole('tab', { name: /Usługi/ }).click();
  await press('Pakiety');
  await press(/Pakiet na weekend/);
  // Comes while the product opened by hand is still on the screen, and lays another one over it.
  await tap(page, 'app://product?id=SMS100');
  await expect(page.getByRole('heading', { name: '100 SMS-ów' })).toBeVisible();
  await press('Dalej');
  await page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }).click();
  await press('Zamawiam i płacę');
  await press('Zamknij');
  // Closing the finished order removes what the link had opened and nothing below it.
  await expect(page.getByRole('heading', { name: 'Pakiet na weekend' })).toBeVisible();
});
