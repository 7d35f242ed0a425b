import type { Page } from '@playwright/test';

import { enter, expect, open, signIn, test } from './journey';
import { openExchange, proveExchange } from './openExchange';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const title = (page: Page, name: string | RegExp) =>
  expect(page.getByRole('heading', { name })).toBeVisible();
const back = (page: Page) => page.evaluate(() => window.simulatedDevice!.pressBack!());
const returnToExchange = async (page: Page) => {
  await openExchange(page);
  await press(page, 'Wróć do wymiany');
};
const isHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Start' })).toHaveAttribute('aria-selected', 'true');
const ownWait = 'Trwa generowanie karty eSIM';
const delivery = /^Ostatni krok/;

/** Up to the last press, after which the old card stops working. */
async function prepareOrder(page: Page, device = 'Inne urządzenie') {
  await signIn(page);
  await openExchange(page);
  await page.getByRole('radio', { name: /600 100 102/ }).click();
  await press(page, 'Dalej');
  await title(page, 'Wymień kartę na eSIM');
  await press(page, 'Dalej');
  await proveExchange(page, device);
}

/** The customer taps a notification; the app needs a moment to come back. */
async function tap(page: Page, deeplink = 'app://top_up?msisdn=600100103') {
  await page.evaluate((link) => {
    const message = { messageId: '1', notification: { title: 'Sprawdź' }, data: { deeplink: link } };
    window.simulatedDevice!.receivePush!(message, 'tapped');
  }, deeplink);
  await page.clock.fastForward(2_000);
}

/** Until the app no longer waits by itself. */
async function outwait(page: Page) {
  for (let answers = 0; answers < 7; answers++) {
    await page.clock.fastForward(3000);
    await page.waitForTimeout(300);
  }
  await title(page, /^Przepraszamy, pojawił się problem/);
}

test.beforeEach(() => test.slow());

test('no link leads away between the order and the delivery, also when the wait takes long', async ({
  page,
  operator,
}) => {
  await prepareOrder(page);
  await operator.pace(600_000);
  let answer!: () => void;
  const slowly = new Promise<void>((resolve) => (answer = resolve));
  await page.route(/\/e-sim$/, async (route) => {
    await slowly;
    await route.continue();
  });
  await press(page, 'Dalej');
  await tap(page);
  answer();
  await title(page, ownWait);
  await outwait(page);
  await operator.pace(0);
  await press(page, 'Spróbuj ponownie');
  await title(page, delivery);

  await press(page, 'Zamknij');
  await press(page, 'Nie pobieraj i wyjdź');
  await expect(page.getByRole('button', { name: /^Mój numer 600 100 103/ })).toBeVisible();
  await back(page);
  await isHome(page);
});

test('a message that leads home takes nobody the card', async ({ page, operator }) => {
  await prepareOrder(page);
  await operator.pace(600_000);
  await press(page, 'Dalej');
  await title(page, ownWait);
  await tap(page, 'app://home');
  await operator.pace(0);
  await title(page, delivery);
  await press(page, 'Pobierz plik');
  await page.getByRole('button', { name: 'Pobierz ponownie' }).waitFor();
  await page.clock.fastForward(2_000);
  await title(page, delivery);

  await tap(page, 'app://home');
  await isHome(page);
  await returnToExchange(page);
  await title(page, delivery);
});

test("a gateway's page in place of the operator's answer leads to the card that was ordered", async ({
  page,
  operator,
}) => {
  await prepareOrder(page);
  await page.route(/\/e-sim$/, async (route) => {
    await route.fetch();
    await route.fulfill({ status: 504, contentType: 'text/html', body: '<h1>504 Gateway Time-out</h1>' });
  });
  await press(page, 'Dalej');
  await title(page, delivery);
  const orders = (await operator.requests()).filter(({ method }) => method === 'PATCH');
  expect(orders).toHaveLength(1);
});

test('who leaves the wait is asked, and the same entry leads back to the card', async ({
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
  await outwait(page);
  await press(page, 'Zamknij');
  await press(page, 'Wyjdź');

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
  await press(page, 'Zamknij');
  await title(page, 'Na pewno nie chcesz pobrać pliku PDF?');
  const download = page.waitForEvent('download');
  await press(page, 'Pobierz');
  expect((await download).suggestedFilename()).toBe('esim48600100102.pdf');
  await press(page, 'Zamknij');
  await expect(page.getByRole('tab', { name: 'Profil' })).toBeVisible();
});

test('a closed app leads whoever ordered to the card after the next sign-in, and nobody else', async ({
  page,
  operator,
}) => {
  const signInAgain = async (login: string, password: string) => {
    await open(page);
    await enter(page, login, password);
  };
  await prepareOrder(page);
  await operator.pace(600_000);
  await press(page, 'Dalej');
  await title(page, ownWait);

  await page.addLocatorHandler(page.getByRole('button', { name: 'Nie teraz' }), (button) => button.click());
  await signInAgain('ewa@example.com', 'haslo-ewy');
  await openExchange(page);
  await title(page, 'Wymień kartę na eSIM');

  await operator.pace(0);
  await signInAgain('Anna@example.com', 'haslo-anny');
  await returnToExchange(page);
  await title(page, delivery);
  await press(page, 'Pobierz plik');
  await page.getByRole('button', { name: 'Pobierz ponownie' }).waitFor();

  // The code is still wanted: the card is switched on in the phone's settings.
  await signInAgain('Anna@example.com', 'haslo-anny');
  await returnToExchange(page);
  await title(page, delivery);
  await press(page, 'Pobierz plik');
  await page.getByRole('button', { name: 'Pobierz ponownie' }).waitFor();
  await press(page, 'Zamknij');
  await openExchange(page);
  await title(page, 'Wybierz kartę');
});
