/*
 * Sends changes that are paid for or final, and checks that they go out once and that the customer
 * is told the truth about them. Each entry of `changes` describes one by the way to its button,
 * the request it sends and the heading that tells the outcome; the loops turn these entries into
 * tests. The first loop holds the request back and tries to send it twice, the second lets it take
 * effect but loses the answer, and the third cuts the connection as the answer comes. In all of
 * them `open` has to run before the request is intercepted.
 */
import type { Page } from '@playwright/test';

import { expect, holdRequests, signIn, test } from './journey';
import { openExchange, proveExchange } from './openExchange';

interface Change {
  what: string;
  login?: [login: string, password: string];
  /** Leads to the button that sends the change. */
  open: (page: Page) => Promise<void>;
  /**
   * The exact name of the button, as the tests look for it with `exact`. It must also be gone
   * after the outcome.
   */
  button: string;
  /**
   * A `*` in the path stands for one segment, such as the id of a subscription.
   */
  sent: { method: string; path: string };
  /** A heading that tells the outcome, and the steps to it where it is not told at once. */
  outcome: string;
  reach?: (page: Page) => Promise<void>;
  /**
   * What differs when the answer is lost: the order itself may go out later, and its outcome be told in another way.
   * Nothing is lost of what may simply be tried again.
   */
  unanswered?: Partial<Pick<Change, 'sent' | 'outcome' | 'reach'> & { byGateway: true }> | 'tried again';
}

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

/**
 * Leaves the choice between a single and a repeated top-up as the form has it. The entry about
 * ending a top-up relies on this, as it looks for 'Doładowanie cykliczne' afterwards.
 */
async function openTopUp(page: Page) {
  await press(page, /600 100 101/);
  await press(page, 'Usługi dodatkowe');
  await press(page, 'Doładowanie Zorvo na Kartę');
  await page.getByLabel(/^Numer telefonu, na/).fill('600200101');
  await page.getByRole('radio', { name: /20/ }).click();
}

async function typeCode(page: Page) {
  await page.getByRole('heading', { name: '4-cyfrowy kod' }).waitFor();
  // The code is fetched from the operator directly, because the functions of a change are given
  // only the page. Without a code nothing is typed, and the test fails later, on the missing
  // outcome.
  const [sent] = (await (await page.request.get('/operator/codes')).json()) as { code: string }[];
  await page.keyboard.type(sent?.code ?? '');
}

const pressBack = (page: Page) => page.evaluate(() => window.simulatedDevice!.pressBack!());

const pay = (page: Page) =>
  page
    .frameLocator('iframe')
    .getByRole('button', { name: /^Zapłać/ })
    .click();

const patternOf = ({ path }: Change['sent']) => new RegExp(`^${path.replaceAll('*', '[^/]+')}$`);

/** What costs money or cannot be undone. */
const changes: Change[] = [
  {
    what: 'the removal of a payment card',
    login: ['piotr@example.com', 'haslo-piotra'],
    open: async (page) => {
      await page.getByRole('tab', { name: 'Profil' }).click();
      await press(page, 'Zarządzanie kartą');
      await press(page, 'Ustaw metodę płatności');
      for (const field of [0, 1])
        await page
          .getByLabel(/^Adres e-mail/)
          .nth(field)
          .fill('piotr@example.com');
      await page.getByRole('checkbox', { name: /^Akceptuję regulamin/ }).click();
      await press(page, 'Dodaj kartę');
      await page
        .frameLocator('iframe')
        .getByRole('button', { name: /^Dodaj kartę/ })
        .click();
      await page.getByRole('heading', { name: 'Karta została dodana!' }).waitFor();
      await press(page, 'Zamknij');
      // The card just added is found by these digits in its name, and its screen holds the button
      // to remove it.
      await press(page, /4242/);
    },
    button: 'Usuń kartę',
    sent: { method: 'DELETE', path: '/api/v1/payment/reference' },
    outcome: 'Karta została usunięta!',
  },
  {
    what: 'a number that the customer adds',
    open: async (page) => {
      await press(page, 'Połącz z kontem');
      await press(page, /^Autoryzacja za pomocą/);
      await page.getByLabel(/kodu PUK/).fill('1234');
    },
    button: 'Dalej',
    sent: { method: 'PUT', path: '/api/v2/sso/account/subscription/*' },
    outcome: 'Numer dodany!',
    unanswered: 'tried again',
  },
  {
    what: 'a payment',
    open: async (page) => {
      await press(page, 'Opłać teraz');
      await page.getByRole('heading', { name: 'Wybierz metodę płatności' }).waitFor();
    },
    button: 'Przejdź do płatności',
    sent: { method: 'POST', path: '/api/v1/payment/transaction' },
    reach: pay,
    outcome: 'Dziękujemy za wpłatę!',
    unanswered: {
      sent: { method: 'POST', path: '/operator/pages/payment/*' },
      // The payment is sent from the page inside the frame, whose answer is lost, so nothing there
      // leads on and back has to be pressed. Waiting for the failed request first makes sure that
      // the payment was made by then; the listener is set before the click so as not to miss it.
      reach: async (page) => {
        const isLost = page.waitForEvent('requestfailed');
        await pay(page);
        await isLost;
        await pressBack(page);
      },
    },
  },
  {
    what: 'a monthly top-up',
    open: openTopUp,
    button: 'Dalej',
    sent: { method: 'POST', path: '/api/v1/subscription/*/top-up/availability' },
    reach: typeCode,
    outcome: 'Doładowanie numeru zostało zlecone do realizacji',
    unanswered: { sent: { method: 'POST', path: '/api/v1/subscription/*/top-up' } },
  },
  {
    what: 'the end of a monthly top-up',
    // There must be a repeated top-up before one can be ended, so the whole order is gone through
    // first, code included.
    open: async (page) => {
      await openTopUp(page);
      await press(page, 'Dalej');
      await typeCode(page);
      await press(page, 'Zamknij');
      await press(page, 'Doładowanie Zorvo na Kartę');
      await press(page, 'Historia doładowań');
      await press(page, /^Doładowanie cykliczne/);
    },
    button: 'Zrezygnuj',
    sent: { method: 'DELETE', path: '/api/v1/subscription/*/top-up' },
    outcome: 'Zlecenie wyłączenia doładowania cyklicznego zostało przyjęte',
  },
  {
    what: 'a copy of an old document',
    open: async (page) => {
      await page.getByRole('tab', { name: /Płatności/ }).click();
      await press(page, /^600 100 101/);
      await press(page, 'Rachunki i płatności');
      await page
        .getByRole('button', { name: /^Rachunek za/ })
        .last()
        .click();
      await press(page, /^e-Faktura/);
      await press(page, 'Zamów dokument');
      await page.getByRole('checkbox', { name: 'e-Faktura' }).click();
    },
    button: 'Zamów dokument',
    sent: { method: 'POST', path: '/api/v1/payment/financial-documents/reprint' },
    outcome: 'Potwierdzenie zamówienia dokumentu',
  },
  {
    what: 'a package',
    login: ['ewa@example.com', 'haslo-ewy'],
    open: async (page) => {
      await page.getByRole('tab', { name: /Usługi/ }).click();
      await press(page, 'Pakiety');
      await press(page, /Pakiet na weekend/);
      await press(page, 'Dalej');
      await page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }).click();
    },
    button: 'Zamawiam i płacę',
    sent: { method: 'POST', path: '/api/v1/subscription/*/product/change' },
    outcome: 'Pakiet na weekend oczekuje na aktywację',
    unanswered: { byGateway: true },
  },
  {
    what: 'giving up a product',
    login: ['ewa@example.com', 'haslo-ewy'],
    open: async (page) => {
      await page.getByRole('tab', { name: /Usługi/ }).click();
      await press(page, /Rozmowy bez limitu/);
      await press(page, 'Zrezygnuj');
    },
    button: 'Potwierdzam',
    sent: { method: 'POST', path: '/api/v1/subscription/*/product/change' },
    outcome: 'Rozmowy bez limitu oczekuje na dezaktywację',
  },
  {
    what: 'another tariff plan',
    login: ['piotr@example.com', 'haslo-piotra'],
    open: async (page) => {
      // The change costs more than is on the account.
      await page.request.post('/top-up/doladowanie', {
        form: { phone: '600200101', amount: '25' },
        headers: { origin: new URL(page.url()).origin },
      });
      await page.getByRole('tab', { name: 'Profil' }).click();
      await press(page, 'Plan taryfowy');
      await press(page, 'Pokaż wszystkie plany');
      await page.getByRole('radio', { name: 'Plan L' }).click();
      await press(page, 'Zmień taryfę');
      // The second button 'Zmień taryfę' comes together with this price. Without the wait,
      // `last()` could still find the first button and press it again.
      await page.getByRole('main').getByText('10,00 zł').waitFor();
      await page.getByRole('button', { name: 'Zmień taryfę' }).last().click();
      await page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }).click();
    },
    button: 'Potwierdzam zmianę taryfy',
    sent: { method: 'PATCH', path: '/api/v1/subscription/*/tariff' },
    outcome: 'Zmiana taryfy na “Plan L” oczekuje na realizację',
  },
  {
    what: 'a limit for special numbers',
    login: ['ewa@example.com', 'haslo-ewy'],
    open: async (page) => {
      await page.getByRole('tab', { name: /Usługi/ }).click();
      await press(page, 'Usługi dodatkowe');
      await press(page, 'Premium Rate');
      await press(page, 'Zmień limit');
      await page.getByRole('radio', { name: /200/ }).click();
    },
    button: 'Zmień',
    sent: { method: 'PATCH', path: '/api/v1/subscription/*/premium-rate' },
    outcome: 'Zlecenie zmiany limitu Premium zostało przyjęte',
  },
  {
    what: 'a limit for the store',
    login: ['ewa@example.com', 'haslo-ewy'],
    open: async (page) => {
      await page.getByRole('tab', { name: /Usługi/ }).click();
      await press(page, 'Usługi dodatkowe');
      await press(page, 'Google Play');
      await press(page, 'Zmień limit');
      await page.getByLabel(/^Ustaw limit/).fill('20');
    },
    button: 'Zmień',
    sent: { method: 'POST', path: '/api/v1/subscription/*/partner/GP/limit' },
    outcome: 'Zlecenie zmiany Limitu Google Play zostało przyjęte do realizacji.',
  },
  {
    what: 'the exchange of a card for an eSIM',
    open: async (page) => {
      await openExchange(page);
      await page.getByRole('radio', { name: /600 100 102/ }).click();
      await press(page, 'Dalej');
      await page.getByRole('heading', { name: 'Wymień kartę na eSIM' }).waitFor();
      await press(page, 'Dalej');
      await proveExchange(page, 'Inne urządzenie');
      // The outcome looked for is the wait for the card, so the operator is told to keep the card
      // pending; one that was ready at once could pass over that heading.
      await page.request.post('/operator/pace', { data: { pending: 2000 } });
    },
    button: 'Dalej',
    sent: { method: 'PATCH', path: '/api/v1/subscription/*/e-sim' },
    outcome: 'Trwa generowanie karty eSIM',
  },
];

for (const { what, login = [], open, button, sent, outcome, reach } of changes) {
  test(`${what} goes out once, keeps its screen until the outcome, and is not offered again`, async ({
    page,
    operator,
  }) => {
    await signIn(page, ...login);
    await open(page);

    // The method is checked too, since the same path may also be read while the form is open. The
    // request stays held until `answer()`, which leaves time to look at the form while it is being
    // sent.
    const answer = await holdRequests(page, (url) => patternOf(sent).test(url.pathname), sent.method);
    const form = page.getByRole('button', { name: button, exact: true });

    // Both clicks happen within one script, before the page gets a chance to draw the button as
    // disabled. Playwright's own click would wait for the button to be enabled and so could not
    // show a double order.
    await form.evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });
    await expect(form).toBeDisabled();
    // While the outcome is open, neither the back of the device nor a button on the screen may
    // lead away from the form.
    await pressBack(page);
    await expect(form).toBeVisible();
    await expect(page.getByRole('button', { name: 'Wstecz' })).toBeHidden();

    answer();
    await reach?.(page);
    await page.getByRole('heading', { name: outcome }).waitFor();
    // Back from the outcome must not uncover the form, where the same change could be sent again.
    await pressBack(page);
    await expect(page.getByRole('heading', { name: outcome })).toBeHidden();
    await expect(form).toBeHidden();
    // The checks above would also pass on an empty page, so something to press has to be there.
    await page.getByRole('button').or(page.getByRole('tab')).first().waitFor();

    // Counts what reached the operator, not what the page meant to send, so a repeat by any part
    // of the app shows up.
    const received = (await operator.requests()).filter(
      (request) => request.method === sent.method && patternOf(sent).test(request.path),
    );
    expect(received).toHaveLength(1);
  });
}

for (const { unanswered = {}, ...change } of changes) {
  if (unanswered === 'tried again') continue;
  // What `unanswered` names replaces the usual value, the rest stays. For the monthly top-up
  // `sent` becomes the order itself, while `reach` still types the code that leads to it.
  const { what, login = [], open, button, sent, outcome, reach, byGateway } = { ...change, ...unanswered };
  test(`${what} that was done is not told as failed when its answer is lost`, async ({ page }) => {
    await signIn(page, ...login);
    await open(page);

    let done = 0;
    await page.route(
      (url) => patternOf(sent).test(url.pathname),
      async (route) => {
        if (route.request().method() !== sent.method) return route.continue();
        // The operator gets the request and carries it out before the answer is thrown away. That
        // is what makes a message of failure wrong here.
        const response = await route.fetch();
        // The operator may ask for a code first.
        if (!response.ok()) return route.fulfill({ response });
        done += 1;
        // Two ways to lose an answer: a page from a gateway with status 504, or a connection that
        // breaks off.
        return byGateway
          ? route.fulfill({ status: 504, contentType: 'text/html', body: '<h1>Gateway Time-out</h1>' })
          : route.abort();
      },
    );
    const form = page.getByRole('button', { name: button, exact: true });
    await form.click();
    await reach?.(page);
    const told = page.getByRole('heading', { name: outcome });
    // Either heading is honest: the app has found out how it ended, or says that it does not know
    // yet.
    await told.or(page.getByRole('heading', { name: 'Nie wiemy jeszcze, czy się udało' })).waitFor();
    await expect(form).toBeHidden();
    // The route stays in place, so a change sent again after the loss would be counted as 2.
    expect(done).toBe(1);
  });
}

/**
 * Playwright asks the route added last first, so from here on this one goes before those set
 * earlier, and all further requests of the page fail.
 */
const disconnect = (page: Page) => page.route('**', (route) => route.abort());

for (const { what, login = [], open, button, sent, outcome, reach, unanswered } of changes) {
  // How these have ended the operator tells later.
  if (['a payment', 'the removal of a payment card'].includes(what)) continue;
  test(`${what} is told of when the connection goes with the answer`, async ({ page }) => {
    await signIn(page, ...login);
    await open(page);
    // The request whose answer settles the change: the one named for the lost answer if there is
    // one, otherwise `sent`. For the monthly top-up this is the order after the code, not the
    // check before it.
    const last = (typeof unanswered === 'object' && unanswered.sent) || sent;
    await page.route(
      (url) => patternOf(last).test(url.pathname),
      async (route) => {
        if (route.request().method() !== last.method) return route.continue();
        const response = await route.fetch();
        // The operator may ask for a code first.
        if (response.ok()) await disconnect(page);
        // This answer still arrives, as its request was taken before the connection went. Cutting
        // first and answering second leaves no gap for a follow-up request, so the outcome has to
        // be told from this answer and what the app already holds.
        await route.fulfill({ response });
      },
    );
    await page.getByRole('button', { name: button, exact: true }).click();
    await reach?.(page);
    await expect(page.getByRole('heading', { name: outcome })).toBeVisible();
  });
}

test('an order that is lost with the connection is told as such', async ({ page }) => {
  // Found by its `what`, so a new wording there has to be repeated here.
  const { login = [], open, button, sent } = changes.find(({ what }) => what === 'a package')!;
  await signIn(page, ...login);
  await open(page);
  await page.route(
    (url) => patternOf(sent).test(url.pathname),
    async (route) => {
      // The order never reaches the operator, and with the connection gone first the app cannot
      // ask about it either. It must then admit that it does not know, rather than tell of success
      // or failure.
      await disconnect(page);
      await route.abort();
    },
  );
  await page.getByRole('button', { name: button, exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Nie wiemy jeszcze, czy się udało' })).toBeVisible();
});
