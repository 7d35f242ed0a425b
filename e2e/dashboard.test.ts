/*
 * Plays several customers at the home screen and checks what they see there: numbers with what is
 * left on them, sums to pay, offers, agreements, a list of a thousand numbers, a lost connection
 * and failed requests. Every test signs in by itself, so none depends on what another has done.
 * Two helpers find the visible main region and the button of a number. Where the screen alone
 * proves too little, a test also counts the requests that the operator has recorded.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './journey';

/**
 * Chained to a locator, visible=true keeps those matches that are visible themselves, so a main
 * region that is in the page but hidden does not count.
 */
const main = (page: Page) => page.getByRole('main').locator('visible=true');
/**
 * Exact, because a name such as "Mój numer 600 400 102, zmień numer" holds the number too and
 * would match otherwise.
 */
const number = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('own and managed numbers with what is left on each; one is opened, another chosen', async ({
  page,
  operator,
}) => {
  await signIn(page, 'rodzina@example.com', 'haslo-rodziny');
  await expect(number(page, '600 400 103')).toBeVisible();
  const inOrder = [
    ['Cześć, Tomaszu!', 'Numery należące do Ciebie'],
    ['600 400 101', '4,0 GB', '600 400 102', '5,0 GB', 'Do zapłaty', '77,50 zł'],
    ['Zarządzasz numerami', '600 400 103', '6,0 GB', '600 400 104', '12,00 zł', '7,0 GB'],
  ].flat();
  // The texts become one pattern that also proves their order: "4,0 GB" and "600 400 102" turn
  // into 4,0\sGB.*600\s400\s102. With \s a no-break space matches as well, and the s flag lets .*
  // run across line breaks.
  await expect(main(page)).toContainText(new RegExp(inOrder.join('.*').replaceAll(' ', '\\s'), 's'));

  await number(page, '600 400 102').click();
  await expect(main(page)).toContainText(/Internet.*5,0\sGB.*Rozmowy.*bez limitu/s);
  await page.getByRole('button', { name: 'Mój numer 600 400 102, zmień numer' }).click();
  await page.getByRole('radio', { name: '600 400 103' }).click();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  await expect(page.getByRole('button', { name: 'Mój numer 600 400 103, zmień numer' })).toBeVisible();
  await expect(main(page)).toContainText(/Internet.*6,0\sGB/s);

  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(page.getByRole('heading', { name: 'Cześć, Tomaszu!' })).toBeVisible();
  // Counts the recorded requests whose body names this view, wherever in the body it stands.
  const visits = async () =>
    (await operator.requests()).filter(({ body }) => body.includes('dashboard_services_view')).length;
  // One for the first arrival and one for the return; opening a number and choosing another must
  // add none. It is polled, as the request may be recorded later than the heading shows.
  await expect.poll(visits).toBe(2);
});

test('a single prepaid number shows its balance and leaves nothing to choose', async ({ page }) => {
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  await expect(main(page)).toContainText(/600 200 101.*5,20\szł.*4,0\sGB/s);
  await expect(page.getByText('Do zapłaty')).toBeHidden();

  await page.getByRole('button', { name: /^600 200 101/ }).click();
  await expect(page.getByRole('heading', { name: 'Mój numer' })).toBeVisible();
  // An element that does not exist counts as hidden, so this proves something only after the
  // heading above has shown that the screen is there.
  await expect(page.getByRole('button', { name: /zmień numer$/ })).toBeHidden();

  await page.getByRole('button', { name: 'Płatności' }).click();
  await expect(main(page)).toContainText(/Stan konta.*5,20\szł.*Ważność konta/s);
  await page.getByRole('button', { name: 'Doładuj konto' }).click();
  const site = page.frameLocator('iframe');
  await expect(site.getByLabel('Numer telefonu')).toHaveValue('600200101');
  await site.getByRole('button', { name: 'Doładuj' }).click();
  await expect(page.getByRole('main').getByText('Doładowanie numeru')).toBeVisible();
});

test('what is due on all bills is paid from the home screen', async ({ page }) => {
  await signIn(page);
  await expect(main(page)).toContainText(/Bieżący stan.*-155,00\szł.*w\stym zaległość 70,00\szł/s);
  await page.getByRole('button', { name: 'Opłać teraz' }).click();
  await page.getByRole('button', { name: 'Przejdź do płatności' }).click();
  // The whole 155,00 zł is paid, not just the 70,00 zł that are overdue.
  await page.frameLocator('iframe').getByRole('button', { name: 'Zapłać 155,00 zł' }).click();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  // Only white space may stand between the label and the sum. With .* any later 0,00 zł on the
  // screen would do.
  await expect(main(page)).toContainText(/Bieżący stan na Twoim Koncie Zorvo\s*0,00\szł/);
  await expect(page.getByRole('button', { name: 'Opłać teraz' })).toBeHidden();
});

test('an offer leads to what it is about, a recommended product to its price', async ({ page }) => {
  await signIn(page, 'ewa@example.com', 'haslo-ewy');
  await page.getByRole('button', { name: 'Następna oferta' }).click();
  await page.getByRole('button', { name: 'Telefony na raty 0%' }).click();
  await expect(page.getByRole('heading', { name: 'Raty' })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await page.getByRole('button', { name: /^Dodatkowe 10 GB/ }).click();
  await expect(main(page)).toContainText(/10,00\szł/);
});

test('what is left to pay on an agreement leads to what was bought on it', async ({ page }) => {
  await signIn(page);
  await expect(main(page)).toContainText(/Umowa ratalna.*RAT\/2026\/0101.*Telefon Nivo 5.*Pozostało 15 rat/s);
  await page.getByRole('button', { name: /RAT\/2026\/0101/ }).click();
  await page.getByRole('button', { name: /Telefon Nivo 5/ }).click();
  await expect(page.getByText('Raty nieopłacone')).toBeVisible();
});

test('of a thousand numbers only those in sight are asked about', async ({ page, operator }) => {
  const asked = async () => {
    const requests = await operator.requests();
    // Takes what follows the account path, so /api/v1/sso/account/30000010 gives 30000010.
    // Requests for other paths give an empty array, which flatMap drops.
    return requests.flatMap(({ path }) => /^\/api\/v1\/sso\/account\/(.+)/.exec(path)?.[1] ?? []);
  };
  await signIn(page, 'numery-1000@example.com', 'haslo-numery');
  await expect(main(page)).toContainText(/700 000 000.*GB.*700 000 001.*GB/s);
  const first = await asked();
  expect(first.length).toBeLessThan(20);
  // A set drops duplicates, so equal sizes mean that no account was asked about twice.
  expect(new Set(first).size).toBe(first.length);

  // The wheel acts on what lies under the mouse, so the pointer has to be over the list first.
  await number(page, '700 000 001').hover();
  await page.mouse.wheel(0, 3000);
  await expect(number(page, '700 000 010')).toBeVisible();
  await expect.poll(asked).toContain('30000010');
  // Counts from the sign-in on, so the first requests are included in the limit.
  expect((await asked()).length).toBeLessThan(40);
});

test('wherever a long list comes to rest, its numbers are filled and lead on', async ({ page }) => {
  // Looks at the numbers whose upper edge is between 0 and 700 pixels from the top of the window.
  // One inside a button is filled, one without a button still waits for its data.
  const inSight = () =>
    main(page)
      .getByText(/^700 000 \d+$/)
      .evaluateAll((texts) =>
        texts
          .filter((text) => text.getBoundingClientRect().top > 0 && text.getBoundingClientRect().top < 700)
          .map((text) => (text.closest('button') ? 'filled' : 'waiting')),
      );
  // Reduced to the different states, the result is ['filled'] only if at least one number is in
  // sight and none is waiting. An empty list would give [] and fail.
  const kinds = async () => [...new Set(await inSight())];
  await signIn(page, 'numery-1000@example.com', 'haslo-numery');
  await number(page, '700 000 000').hover();

  const far = page.getByText(/^700 000 0[3-9]/).first();
  // The wheel turns until a number from 700 000 030 on is drawn, without waiting for those that go
  // by to be filled. The check waits until the list has come to rest, and the same is done on the
  // way back up.
  while (!(await far.isVisible())) await page.mouse.wheel(0, 600);
  await expect.poll(kinds).toEqual(['filled']);

  while (await far.isVisible()) await page.mouse.wheel(0, -600);
  await expect.poll(kinds).toEqual(['filled']);
});

test('the keyboard goes from number to number, also to those that were not drawn yet', async ({ page }) => {
  await signIn(page, 'numery-1000@example.com', 'haslo-numery');
  await number(page, '700 000 000').focus();
  const isAtNumber = () =>
    page.evaluate(() => /^700\s000\s\d+/.test(document.activeElement?.textContent ?? ''));
  for (let position = 1; position < 12; position++) {
    const next = number(page, `700 000 ${String(position).padStart(3, '0')}`);
    // The list draws ahead of a person, not of a machine.
    await next.waitFor({ state: 'attached' });
    // Focus is still on the number before, so Tab is pressed at least once, and then again while
    // it is on something that is not a number. The check after the loop fails if a number was
    // skipped.
    do await page.keyboard.press('Tab');
    while (!(await isAtNumber()));
    await expect(next).toBeFocused();
  }
});

test('a lost connection is told until it is back', async ({ page }) => {
  await signIn(page);
  await expect(number(page, '600 100 101')).toBeVisible();
  const retry = page.getByRole('button', { name: 'Odśwież' });
  const connect = (connection: 'none' | 'wifi') =>
    page.evaluate((value) => void (window.simulatedDevice!.connection = value), connection);

  await connect('none');
  await expect(page.getByText('Brak połączenia z internetem')).toBeVisible();
  // Trying again without a connection must neither hide the message nor take away the numbers that
  // were already loaded.
  await retry.click();
  await expect(retry).toBeVisible();
  await expect(number(page, '600 100 101')).toBeVisible();
  await connect('wifi');
  await expect(retry).toBeHidden();
});

test.describe('the operator is out of order', () => {
  // Holds for this describe block alone; the tests above run without it.
  test.use({ expectedError: /^Error with fetching data/ });

  test('what could not be loaded is asked for again', async ({ page, operator }) => {
    const failure = { method: 'GET', status: 500, body: { status: 500 } };
    // Set before signing in, as the customer is asked for right then. Without the customer the
    // greeting has no name: "Cześć!".
    await operator.answer({ ...failure, path: '/api/v1/sso/client' });
    await signIn(page);
    await expect(page.getByRole('heading', { name: 'Cześć!' })).toBeVisible();
    const retry = page.getByRole('button', { name: 'Spróbuj ponownie' });
    await expect(retry).toBeVisible();

    // Now the customer is known, but not what is left on the numbers.
    await operator.answerAll();
    // Both failures have to be in place before the retry, or the balances would load together with
    // the customer.
    await operator.answer({ ...failure, path: '/api/v1/sso/account/*' });
    await operator.answer({ ...failure, path: '/api/v1/subscription/*' });
    await retry.click();
    await number(page, '600 100 101').click();
    // The number opens and offers its packages although what is left on it could not be loaded.
    await expect(page.getByRole('button', { name: 'Pakiety', exact: true })).toBeVisible();
    await operator.answerAll();
    await retry.click();
    await expect(main(page)).toContainText(/Internet.*4,0\sGB/s);

    // The retry on the screen of the number is enough: the home screen shows the balance without
    // one of its own.
    await page.getByRole('button', { name: 'Wstecz' }).click();
    await expect(main(page)).toContainText(/600 100 101.*4,0\sGB/s);
  });
});
