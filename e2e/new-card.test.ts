/*
 * Orders an eSIM in place of a card and checks that the customer still gets to it after a lost
 * answer, a closed app, a refused order or a link tapped on the way. `prepareOrder` stops before
 * the press on 'Dalej' that sends the order, so a test can first slow the operator down or
 * intercept the request to `/e-sim`. After that press the app shows its own wait, the delivery or
 * an error, and `returnToExchange` tells whether it still knows the order. Waits are passed by
 * moving `page.clock`.
 */
import type { Page, Request } from '@playwright/test';

import { enter, expect, goHome, holdRequests, open, signIn, tap, test } from './journey';
import { openExchange, proveExchange } from './openExchange';

/**
 * `exact` matters: by default a text matches as a part and in any letter case, so 'Dalej' would
 * also find 'Czekaj dalej', and 'Pobierz' would find 'Pobierz plik'.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const title = (page: Page, name: string | RegExp) =>
  expect(page.getByRole('heading', { name })).toBeVisible();
const back = (page: Page) => page.evaluate(() => window.simulatedDevice!.pressBack!());
const isHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Start' })).toHaveAttribute('aria-selected', 'true');
const ownWait = 'Trwa generowanie karty eSIM';
const delivery = /^Ostatni krok/;

/** To what the operator says of the card of a number. */
async function chooseCard(page: Page, number = '600 100 102') {
  await openExchange(page);
  await page.getByRole('radio', { name: number }).click();
  await press(page, 'Dalej');
  await title(page, 'Wymień kartę na eSIM');
  await press(page, 'Dalej');
}

/** Up to the last press, after which the old card stops working. */
async function prepareOrder(page: Page, device = 'Inne urządzenie') {
  await signIn(page);
  await chooseCard(page);
  await proveExchange(page, device);
}

/**
 * Fails where the app offers no way back, so it also proves that the order is still known.
 */
async function returnToExchange(page: Page, number?: string) {
  await chooseCard(page, number);
  await press(page, 'Wróć do wymiany');
}

async function chooseDevice(page: Page) {
  await page.getByRole('radio', { name: 'Inne urządzenie' }).click();
  await press(page, 'Dalej');
}

/** Until the app no longer waits by itself. */
async function outwait(page: Page) {
  // Seven rounds move the app's clock by 21 seconds. The 300 ms in between are real time, because
  // answers come over the network and not by the app's clock.
  for (let answers = 0; answers < 7; answers++) {
    await page.clock.fastForward(3000);
    await page.waitForTimeout(300);
  }
  await title(page, /^Przepraszamy, pojawił się problem/);
}

test.beforeEach(() => test.slow());

test('a link that was tapped during the order leaves the wait below it', async ({ page, operator }) => {
  await prepareOrder(page);
  await operator.pace(600_000);
  // Keeps the order unanswered until `answer()` is called, so that the link arrives in the middle
  // of it.
  const answer = await holdRequests(page, /\/e-sim$/);
  await press(page, 'Dalej');
  await tap(page, 'app://top_up?msisdn=600100103');
  answer();
  const topUp = page.getByRole('button', { name: /^Mój numer 600 100 103/ });
  await expect(topUp).toBeVisible();
  await operator.pace(0);
  // The wait below can get its card now, but must not cover the top-up. Only the press on back
  // brings the delivery into view.
  await page.clock.fastForward(10_000);
  await expect(topUp).toBeVisible();
  await back(page);
  await title(page, delivery);
});

test('whatever leads away from the delivery asks about the document, another order above it, too', async ({
  page,
}) => {
  await prepareOrder(page);
  await press(page, 'Dalej');
  await title(page, delivery);
  await tap(page, 'app://help_lead_form?msisdn=600100101');
  await page.getByLabel(/^Numer telefonu kontaktowego/).fill('600100101');
  await page.getByRole('checkbox', { name: /^Zaznacz wszystkie zgody/ }).click();
  await press(page, 'Zaplanuj połączenie');
  await press(page, 'Potwierdzam');
  await title(page, 'Potwierdzenie rozmowy telefonicznej');
  await press(page, 'Zamknij');
  await title(page, 'Na pewno nie chcesz pobrać pliku PDF?');
  await press(page, 'Nie pobieraj i wyjdź');
  await isHome(page);

  await returnToExchange(page);
  await title(page, delivery);
});

test('a message that leads home takes nobody the card', async ({ page, operator }) => {
  await prepareOrder(page);
  // With this pace the app is expected to stay in its wait, and after `pace(0)` to reach the
  // delivery. It is set before the press, as the order goes out with it.
  await operator.pace(600_000);
  await press(page, 'Dalej');
  await title(page, ownWait);
  await tap(page, 'app://home');
  await isHome(page);
  await operator.pace(0);
  await returnToExchange(page);
  await title(page, delivery);
});

test("a gateway's page in place of the operator's answer leads to the card that was ordered", async ({
  page,
  operator,
}) => {
  await prepareOrder(page);
  await page.route(/\/e-sim$/, async (route) => {
    // The order does reach the operator and takes effect; only its answer is replaced.
    await route.fetch();
    await route.fulfill({ status: 504, contentType: 'text/html', body: '<h1>504 Gateway Time-out</h1>' });
  });
  await press(page, 'Dalej');
  await title(page, delivery);
  // A single PATCH shows that the app found the card without ordering a second time.
  const orders = (await operator.requests()).filter(({ method }) => method === 'PATCH');
  expect(orders).toHaveLength(1);
});

test('an order that reaches the operator late is waited for again', async ({ page }) => {
  await prepareOrder(page);
  let order: Request | undefined;
  await page.route(/\/e-sim$/, async (route) => {
    // The order is only kept here; the operator hears nothing of it yet.
    order = route.request();
    await route.fulfill({ status: 504, contentType: 'text/html', body: '<h1>504 Gateway Time-out</h1>' });
  });
  await press(page, 'Dalej');
  await title(page, ownWait);
  await outwait(page);
  // Sent outside the page, where the route above does not catch it, so the operator now gets the
  // order after all.
  await page.request.fetch(order!);
  await press(page, 'Spróbuj ponownie');
  await title(page, delivery);
});

test('who leaves the wait is asked, and the same entry leads back to the card, also after a refused order', async ({
  page,
  operator,
}) => {
  await prepareOrder(page);
  await operator.pace(600_000);
  await press(page, 'Dalej');
  await title(page, ownWait);
  await outwait(page);
  await back(page);
  await title(page, 'Na pewno chcesz wyjść?');
  await press(page, 'Czekaj dalej');
  await title(page, ownWait);
  // 'Czekaj dalej' begins the wait anew, so it has to be outlasted a second time before the error
  // can be closed.
  await outwait(page);
  await press(page, 'Zamknij');
  await press(page, 'Wyjdź');

  await chooseCard(page);
  await press(page, 'Rozpocznij nową wymianę');
  await proveExchange(page, 'Inne urządzenie');
  const path = '/api/v1/subscription/*/e-sim';
  // Only the second order is refused. The first is still pending, and the way back below must lead
  // to its wait, not to the refusal.
  await operator.answer({ method: 'PATCH', path, status: 400, body: { status: 400 } });
  await press(page, 'Dalej');
  await title(page, /^Przepraszamy, nie udało się pobrać/);
  await press(page, 'Spróbuj ponownie');
  await goHome(page);

  await returnToExchange(page);
  await title(page, ownWait);
  await operator.pace(0);
  await page.clock.fastForward(3000);
  await title(page, delivery);
});

test('the file can also be had from the question over the instructions, and then the way is free', async ({
  page,
}) => {
  await prepareOrder(page, 'To urządzenie');
  await press(page, 'Dalej');
  await title(page, delivery);
  await press(page, 'Jak włączyć eSIM');
  await press(page, 'Nie pobieraj');
  // The instructions were opened without taking the file, so leaving them still brings the
  // question.
  await press(page, 'Zamknij');
  await title(page, 'Na pewno nie chcesz pobrać pliku PDF?');
  // Listening starts before the press, or a quick download could be missed.
  const download = page.waitForEvent('download');
  await press(page, 'Pobierz');
  expect((await download).suggestedFilename()).toBe('esim48600100102.pdf');
  await press(page, 'Zamknij');
  await expect(page.getByRole('tab', { name: 'Profil' })).toBeVisible();
});

test('each of two new cards can be had, as often as one likes', async ({ page }) => {
  await prepareOrder(page);
  await press(page, 'Dalej');
  await title(page, delivery);
  await press(page, 'Zamknij');
  await press(page, 'Nie pobieraj i wyjdź');
  await chooseCard(page, '600 100 101');
  await proveExchange(page, 'Inne urządzenie');
  await press(page, 'Dalej');
  await title(page, delivery);
  await press(page, 'Zamknij');
  await press(page, 'Nie pobieraj i wyjdź');

  for (const number of ['600 100 102', '600 100 101']) {
    await returnToExchange(page, number);
    // The way back passes the choice of a device here, as it does after a new sign-in. In the
    // tests above that return to the order just left, it leads straight to the delivery.
    await chooseDevice(page);
    await title(page, delivery);
    const download = page.waitForEvent('download');
    await press(page, 'Pobierz plik');
    expect((await download).suggestedFilename()).toBe(`esim48${number.replaceAll(' ', '')}.pdf`);
    await press(page, 'Zamknij');
    await isHome(page);
  }
});

test('an order that never arrived does not hand over the card that is in use', async ({ page }) => {
  await prepareOrder(page);
  await press(page, 'Dalej');
  await title(page, delivery);
  // Until it comes anew, the list of cards tells of the one before.
  const answer = await holdRequests(page, '**/sim-cards');
  await press(page, 'Zamknij');
  await press(page, 'Nie pobieraj i wyjdź');

  await chooseCard(page);
  answer();
  await press(page, 'Rozpocznij nową wymianę');
  await proveExchange(page, 'Inne urządzenie');
  // The new order never gets out, while the card from the first exchange is already in use. The
  // retry must therefore lead back to the start of the exchange and not to a delivery.
  await page.route(/\/e-sim$/, (route) => route.abort());
  await press(page, 'Dalej');
  await title(page, /^Przepraszamy, pojawił się problem/);
  await press(page, 'Spróbuj ponownie');
  await title(page, 'Wymień kartę na eSIM');
});

test('a closed app leads whoever ordered to the card after the next sign-in', async ({ page, operator }) => {
  await prepareOrder(page);
  await operator.pace(600_000);
  await press(page, 'Dalej');
  await title(page, ownWait);

  // The card can be finished while the app is closed, so it is the order that has to be
  // remembered, not the wait.
  await operator.pace(0);
  await open(page);
  // The address is typed with a capital letter, and the order must be found all the same.
  await enter(page, 'Anna@example.com', 'haslo-anny');
  // Clicks the prompt away whenever it gets in the way of a later step, so none of them has to
  // expect it.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Nie teraz' }), (button) => button.click());
  await returnToExchange(page);
  await chooseDevice(page);
  await title(page, delivery);
});
