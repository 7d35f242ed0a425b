/*
 * Walks through the app's screens in light and dark colours and runs axe at the stops on the way.
 * Each walk signs in or registers, moves on by pressing what a customer would press, and hands
 * `check` something that shows the right screen has come. Further tests go home and back with the
 * keyboard alone, measure how soon a press shows, and look at a very long name. The walks share no
 * page, so each begins from the start.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Locator, Page } from '@playwright/test';

import { expect, open, signIn, test } from './journey';
import { openExchange } from './openExchange';
import { openSecurity } from './openSecurity';

/** Waits until a screen shows this, then fails on all that would keep a customer from using it. */
async function check(page: Page, sign: Locator) {
  // Without this wait axe could read the screen before, or one that is half drawn, and pass or
  // fail the wrong thing.
  await sign.waitFor();
  // Axe leaves the size of what is pressed out unless it is asked.
  const rules = { 'target-size': { enabled: true } };
  // This shop stands half below the map's buttons; it can be pressed in the list.
  const shop = '[aria-label="Słoneczna"]';
  const { violations } = await new AxeBuilder({ page }).exclude(shop).options({ rules }).analyze();
  // Findings of lower impact are dropped. Each element gives a row of its own, so one rule broken
  // by two buttons is reported as two rows, each with its HTML.
  const found = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ failureSummary, html }) => [id, failureSummary, html]));
  // A soft expectation marks the test as failed but lets the walk go on, so one run can report
  // several screens. The locator's text in the message tells which stop it was.
  expect.soft(found, String(sign)).toEqual([]);
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

// The whole group is declared once for each scheme. `test.use` sits inside the group, so the
// scheme does not reach the tests below it.
for (const colorScheme of ['light', 'dark'] as const) {
  test.describe(`${colorScheme} screens can be used by everyone`, () => {
    test.use({ colorScheme });
    test.slow(); // every check reads the whole page

    test('to register', async ({ page }) => {
      await open(page);
      await check(page, button(page, 'Dalej'));
      await button(page, 'Dalej').click();
      await check(page, button(page, 'Jeszcze nie'));
      await button(page, 'Jeszcze nie').click();
      await button(page, 'Zaczynamy').click();
      await heading(page, 'Podaj swoje dane').waitFor();
      // Pressed with the form still empty, to bring up the error messages: their colours and
      // labels have to pass the check too.
      await button(page, 'Dalej').click();
      await check(page, page.getByText('Niepoprawny adres e-mail'));

      await page.getByLabel(/^Adres e-mail/).fill('nowa@example.com');
      await page.getByLabel(/^Hasło/).fill('Zielony7kot');
      await button(page, 'Dalej').click();
      // Pressed before the consent is given, so that the refusal itself is what gets checked.
      await button(page, 'Akceptuję i zakładam konto').click();
      await check(page, page.getByText('Zgoda jest wymagana'));
      const consent = page.getByRole('checkbox', { name: /Przetwarzanie danych/ });
      // The message must belong to the checkbox for assistive technology; being visible somewhere
      // on the page would not prove that.
      await expect(consent).toHaveAccessibleDescription('Zgoda jest wymagana');
      await consent.click();
      await button(page, 'Akceptuję i zakładam konto').click();
      await button(page, 'Potwierdź założenie konta').click();
      // The whole code goes in through the field of the first digit, and it is a wrong one, which
      // brings up the message checked next.
      await page.getByLabel(/cyfrę kodu numer 1 /).fill('0000');
      await check(page, page.getByText('Kod jest nieprawidłowy'));
    });

    test('to sign in and set a PIN', async ({ page }) => {
      await open(page);
      await button(page, 'Dalej').click();
      await button(page, /^Tak/).click();
      await check(page, page.getByLabel('Hasło'));
      await page.getByLabel('Adres e-mail').fill('anna@example.com');
      await page.getByLabel('Hasło').fill('haslo-anny');
      await page.getByLabel('Hasło').press('Enter');

      await check(page, button(page, 'Ustaw kod PIN'));
      await button(page, 'Ustaw kod PIN').click();
      // The same PIN, 12345, is entered on two screens with the same digit buttons. Checking the
      // title first makes sure that the second round does not begin while the first screen is
      // still there.
      for (const title of ['Ustaw 5-cyfrowy kod PIN', 'Wpisz kod PIN ponownie']) {
        await check(page, heading(page, title));
        for (const digit of '12345') await button(page, `Cyfra ${digit}`).click();
      }
      await check(page, page.getByText('Gotowe!'));
      await button(page, 'Dalej').click();
      await check(page, heading(page, /^Powiadomienia/));
    });

    test('to look back on what was paid and used', async ({ page }) => {
      await signIn(page);
      await button(page, '600 100 103').click();
      await button(page, 'Płatności').click();
      await button(page, 'Historia płatności').click();
      // Playwright refuses to wait for a locator that matches several elements, so texts that can
      // appear more than once are narrowed with `first()`.
      await check(page, page.getByText('Łącznie: 25,00 zł').first());
      await button(page, 'Historia doładowań').click();
      await check(page, page.getByText('Typ doładowania').first());
      await button(page, 'Wstecz').click();
      await button(page, 'Wykorzystanie').click();
      await check(page, button(page, /^SMS i MMS/));
      await button(page, /^Połączenia/).click();
      await check(page, heading(page, /^Dzisiaj, /));
    });

    test('to see numbers, bills and settings', async ({ page }) => {
      await signIn(page);
      await check(page, page.getByText('Numery należące do Ciebie'));
      await button(page, '600 100 101').click();
      await check(page, button(page, /zmień numer$/));
      await button(page, /zmień numer$/).click();
      await check(page, page.getByRole('radio', { name: '600 100 101' }));
      // This goes back through the simulated device, not through a button on the screen as the
      // next step does. The call throws if the page has not set up `simulatedDevice` and its
      // `pressBack`.
      await page.evaluate(() => window.simulatedDevice!.pressBack!());
      await button(page, 'Wstecz').click();

      // The tabs are found by part of their name, so the walk does not depend on the rest of what
      // the tab says.
      await page.getByRole('tab', { name: /Płatności/ }).click();
      await check(page, page.getByText('Rachunek za grudzień'));
      await button(page, 'Na Kartę').click();
      await check(page, page.getByText('Doładowanie').first());
      await page.getByRole('tab', { name: /Start/ }).click();
      await openSecurity(page);
      await check(page, page.getByRole('checkbox', { name: 'Logowanie kodem PIN' }));
    });

    test('to ask for an offer', async ({ page }) => {
      await signIn(page);
      await button(page, /Więcej internetu/)
        .first()
        .click();
      await check(page, button(page, 'Nowa umowa'));
      await button(page, 'Nowa umowa').click();
      await check(page, heading(page, 'Wybierz formę kontaktu'));
      await button(page, /^Oferta Zorvo/).click();
      await button(page, 'Zaplanuj połączenie').click();
      await button(page, 'Rozwiń').first().click();
      await check(page, page.getByText('Wpisz 9 cyfrowy numer telefonu').first());
    });

    test('to look after data, consents and documents', async ({ page }) => {
      const back = () => button(page, 'Wstecz').click();
      await signIn(page);
      await page.getByRole('tab', { name: /^Profil/ }).click();
      await check(page, button(page, 'Wyloguj się'));
      await button(page, 'Ustawienia').click();
      await button(page, 'Ekran startowy').click();
      await check(page, page.getByText('Więcej treści'));
      // Two screens were opened from the profile, the settings and the start screen's own, so two
      // steps lead back to it.
      await back();
      await back();
      await button(page, 'Dokumenty i umowy').click();
      await check(page, page.getByRole('link', { name: 'Polityka prywatności' }));
      await back();

      await button(page, 'Dane osobowe').click();
      await button(page, 'Adres e-mail').click();
      await check(page, button(page, 'Ustaw adres e-mail').first());
      await back();
      await button(page, 'Adres domowy').click();
      await button(page, /Warszawa/)
        .first()
        .click();
      await check(page, page.getByLabel('Miejscowość'));
      // Personal data, the home address and the Warszawa entry were opened one after another, so
      // it takes three steps to get back to where the consents are.
      for (let step = 0; step < 3; step++) await back();

      await button(page, 'Zarządzanie zgodami').click();
      await page.getByRole('radio', { name: '600 100 102' }).click();
      await button(page, 'Gotowe').click();
      await check(page, page.getByText('Oferty na adres e-mail'));
      await page.getByText('Oferty na adres e-mail').click();
      await check(page, button(page, 'Wyraź zgodę'));
    });

    test('to share numbers and to save', async ({ page }) => {
      const back = () => button(page, 'Wstecz').click();
      // Another customer than the default one, with an own password, because the walk needs
      // numbers to share and discounts.
      await signIn(page, 'ewa@example.com', 'haslo-ewy');
      await page.getByRole('tab', { name: /^Profil/ }).click();
      await button(page, 'Zarządzanie numerami').click();
      await button(page, '600 300 101').click();
      await check(page, button(page, 'Anuluj'));
      await back();
      await check(page, page.getByText('Oczekujące'));
      await back();

      await button(page, 'Rabaty').click();
      await check(page, button(page, /Rabat za/));
      await button(page, /Rabat za/).click();
      await check(page, page.getByText('Otrzymane rabaty'));
      await button(page, /^Obsługa/).click();
      await check(page, button(page, 'Potwierdzam'));
    });

    test('to link a pay-TV account', async ({ page }) => {
      await signIn(page);
      await button(page, 'Dowiedz się więcej o SevraBox').click();
      await check(page, page.getByText('Wyraź zgodę'));
      await button(page, 'Dalej').click();
      await button(page, 'Potwierdź').click();
      await check(page, page.getByText('Podaj hasło'));
      await button(page, /^Zobacz pełną treść/).click();
      await check(page, heading(page, 'Twoje prawa'));
    });

    test('to get help', async ({ page }) => {
      await signIn(page);
      await page.getByRole('tab', { name: /Pomoc/ }).click();
      await check(page, heading(page, 'Uzyskaj potrzebną pomoc'));
      await button(page, /Skrzynka kontaktowa/).click();
      await button(page, 'Komunikaty').click();
      await check(page, page.getByText('Brak nowych komunikatów do wyświetlenia.'));
      await button(page, 'Wstecz').click();

      await button(page, 'Punkty obsługi').click();
      await button(page, 'Szukaj tutaj').click();
      await button(page, 'Pokaż listę').click();
      await check(page, heading(page, 'Pobliskie lokalizacje'));
      await button(page, /^Salon Zorvo/)
        .first()
        .click();
      await check(page, heading(page, 'Godziny otwarcia'));
    });

    test('to look at products and order one', async ({ page }) => {
      await signIn(page, 'piotr@example.com', 'haslo-piotra');
      await page.getByRole('tab', { name: /Usługi/ }).click();
      await check(page, button(page, /Seriale/));
      await button(page, /Internet 30 GB/).click();
      await check(page, button(page, 'Zrezygnuj'));
      await button(page, 'Zrezygnuj').click();
      await check(page, button(page, 'Potwierdzam'));
      // The question is checked and then declined, so the service is not given up and the walk can
      // go on to an order.
      await button(page, 'Nie teraz').click();

      await button(page, /Seriale/).click();
      await check(page, button(page, 'Dalej'));
      await button(page, 'Dalej').click();
      // The order is pressed without accepting the terms; the message checked next shows that it
      // was held back.
      await button(page, 'Zamawiam i płacę').click();
      await check(page, page.getByText('Musisz zaakceptować regulamin, aby kontynuować').first());
    });

    test('to exchange a card', async ({ page, operator }) => {
      const number = '/api/v1/subscription/48600100101/e-sim';
      // Prepares an answer under the e-SIM path of this one number: `/status` becomes
      // `/api/v1/subscription/48600100101/e-sim/status`, and the empty path of the PATCH is the
      // `e-sim` address itself. With `times: 9` the same answer also serves repeated requests.
      const answer = (method: string, path: string, body: object) =>
        operator.answer({ method, path: number + path, status: 200, body, times: 9 });
      // The answers are in place before the sign-in, so no request on the way can come ahead of
      // them.
      await answer('POST', '/availability', { available: true });
      await answer('PATCH', '', {});
      await answer('GET', '/status', { status: 'success' });
      await answer('GET', '/profile', { qrCodeLink: 'LPA:1', pin: '1', puk: '2', simCardNumber: '3' });

      await signIn(page);
      await openExchange(page);
      await check(page, page.getByRole('radio', { name: /600 100 101/ }));
      await button(page, 'Dalej').click();
      await check(page, heading(page, 'Co będzie potrzebne?'));
      await button(page, 'Dalej').click();
      await page.getByRole('radio', { name: /To urządzenie/ }).click();
      await check(page, button(page, 'Zamknij'));
      await button(page, 'Dalej').click();
      await check(page, heading(page, 'Rozpoczynasz wymianę na eSIM'));
      await button(page, 'Dalej').click();
      await page.getByLabel(/cyfrę kodu numer 1 /).fill('123456');
      await check(page, heading(page, 'W kolejnym kroku sprawdzimy PESEL'));
      await button(page, 'Rozumiem i kontynuuję').click();
      await button(page, 'Dalej').click();
      const addresses = page.getByLabel(/^Adres e-mail/);
      // Two fields carry this label. `nth` counts from zero, so `first()` and `nth(1)` fill both,
      // with the same address.
      await addresses.first().fill('anna@example.com');
      await addresses.nth(1).fill('anna@example.com');
      await button(page, 'Dalej').click();
      // The step before was pressed with the terms not yet accepted. `exact` keeps longer texts
      // that contain these words from matching as well.
      await check(page, page.getByText('Zaakceptuj regulamin', { exact: true }));
      await page.getByRole('checkbox').click();
      await button(page, 'Dalej').click();
      await check(page, heading(page, /^Ostatni krok/));
      await button(page, 'Jak włączyć eSIM').click();
      await button(page, 'Nie pobieraj').click();
      await check(page, heading(page, 'Jak zainstalować ręcznie profil eSIM?'));
    });

    test('to change the tariff plan', async ({ page }) => {
      await signIn(page, 'piotr@example.com', 'haslo-piotra');
      await page.getByRole('tab', { name: 'Profil' }).click();
      await button(page, 'Plan taryfowy').click();
      await check(page, heading(page, 'Plan M'));
      await button(page, 'Pokaż wszystkie plany').click();
      await check(page, page.getByRole('radio', { name: 'Plan L' }));
      await button(page, 'Zmień taryfę').click();
      await check(page, page.getByText('Zmiana kosztuje'));
      // The first press opens a further step with a button of the same name, and `last()` takes
      // the one that comes later in the document.
      await button(page, 'Zmień taryfę').last().click();
      await check(page, page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }));
    });

    test('to read bills and pay them', async ({ page }) => {
      await signIn(page);
      await page.getByRole('tab', { name: /Płatności/ }).click();
      await button(page, 'Przejdź do płatności').click();
      await check(page, heading(page, 'Wybierz metodę płatności'));
      await button(page, 'Przejdź do płatności').click();
      // The payment page is in an iframe, which locators of the outer page do not look into.
      // Refusing there leads to the screen for a failed payment.
      await page.frameLocator('iframe').getByRole('button', { name: 'Odrzuć płatność' }).click();
      await check(page, heading(page, 'Płatność nieudana'));
      await button(page, 'Zamknij').click();

      await page.getByRole('tab', { name: /Start/ }).click();
      await button(page, /RAT\/2026\/0101/).click();
      await check(page, button(page, /Telefon Nivo 5/));
      await button(page, /Telefon Nivo 5/).click();
      await check(page, heading(page, 'Raty opłacone'));
      await button(page, 'Wstecz').click();
      await button(page, 'Płatności').click();
      await button(page, 'Rachunki i płatności').click();
      // Several bills match, and the check and the press below both use `last()`, so they are
      // about the same bill.
      await check(page, button(page, /^Rachunek za/).last());
      await button(page, /^Rachunek za/)
        .last()
        .click();
      await check(page, button(page, /^e-Faktura/));
      await button(page, /^e-Faktura/).click();
      await check(page, heading(page, 'Powiązane dokumenty'));
      await button(page, 'Zamów dokument').click();
      await check(page, page.getByRole('checkbox', { name: 'e-Faktura' }));
    });
  });
}

/** Walks on until the keyboard is at this control, and never through what is out of sight. */
async function tabTo(target: Locator) {
  await target.waitFor();
  // The limit turns an unreachable control, or a place that the keyboard cannot leave, into an
  // error that names the target; otherwise the walk would run into the time limit.
  for (let stops = 0; stops < 30; stops++) {
    await target.page().keyboard.press('Tab');
    const place = await target.evaluate((element) => {
      const { activeElement } = document;
      // `closest` begins with the element itself, so a focused control that is hidden and one
      // inside a hidden part are both caught. This is asked before the target is compared, so a
      // hidden target does not count as reached.
      if (activeElement?.closest('[aria-hidden="true"]')) return 'out of sight';
      return activeElement === element ? 'there' : 'on the way';
    });
    // Not a soft expectation: the walk ends at the first stop that is out of sight.
    expect(place).not.toBe('out of sight');
    if (place === 'there') return;
  }
  throw new Error(`The keyboard does not reach ${String(target)}`);
}

test('the keyboard alone leads home, to a number and back', async ({ page }) => {
  await open(page);
  await tabTo(button(page, 'Dalej'));
  await page.keyboard.press('Enter');
  await tabTo(button(page, /^Tak/));
  await page.keyboard.press('Space');
  await tabTo(page.getByLabel('Adres e-mail'));
  await page.keyboard.type('anna@example.com');
  // A single Tab, without `tabTo`, because the password field must come straight after the
  // address. If anything stood between them, the password would be typed elsewhere and the sign-in
  // would fail.
  await page.keyboard.press('Tab');
  await page.keyboard.type('haslo-anny');
  await tabTo(page.getByRole('button', { name: 'Zaloguj się', exact: true }));
  await page.keyboard.press('Enter');
  for (const title of ['Kod PIN', 'Powiadomienia']) {
    // Both screens have a button named "Nie teraz". Waiting for the title keeps the second round
    // from pressing the button of the screen that is just going away.
    await page.getByRole('heading', { name: title, exact: true }).waitFor();
    await tabTo(button(page, 'Nie teraz'));
    await page.keyboard.press('Space');
  }

  await tabTo(page.getByRole('tab', { name: /Płatności/ }));
  await page.keyboard.press('Enter');
  await page.getByText('Rachunek za grudzień').waitFor();
  // Reached but not pressed: it shows that the keyboard gets into the content of the payments tab
  // before it moves on to the next tab.
  await tabTo(button(page, 'Na Kartę'));
  await tabTo(page.getByRole('tab', { name: /Start/ }));
  await page.keyboard.press('Enter');
  await tabTo(button(page, '600 100 101'));
  await page.keyboard.press('Enter');
  await tabTo(button(page, 'Wstecz'));
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Cześć, Anno!' })).toBeVisible();
});

test('a press shows in the next frame, also while the app is busy', async ({ page }) => {
  await page.goto('/');
  const next = button(page, 'Dalej');
  // Puts the pointer over the button beforehand, because `mouse.down` below presses wherever the
  // pointer is.
  await next.hover();
  // The promise is wrapped in an object on purpose. Playwright waits for a promise that is
  // returned directly, and this one settles only after the press, which would then never be made.
  // The handle keeps the object in the page until it is asked for its `opacity`.
  const press = await next.evaluateHandle((element) => ({
    opacity: new Promise<string>((resolve) => {
      // With no delay given, the next run is due almost at once, and each one holds the main
      // thread for 50 ms, so the press arrives while the page is busy.
      const work = setInterval(() => {
        for (const end = performance.now() + 50; performance.now() < end;);
      });
      const look = () => {
        // The work stops here, at the first frame after the press; without this it would go on for
        // as long as the page is open.
        clearInterval(work);
        resolve(getComputedStyle(element).opacity);
      };
      // Capturing on the window runs this before the listeners of the elements below. The style is
      // read in the animation frame that follows, so feedback that comes a frame later is missed
      // and the test fails.
      addEventListener('pointerdown', () => requestAnimationFrame(look), { capture: true, once: true });
    }),
  }));
  // The button is not released, so the look of a held press is what gets measured.
  await page.mouse.down();
  // `evaluate` waits for the promise inside the page. Computed styles are strings, hence '0.6',
  // and a fade that is still on its way would give another value.
  expect(await press.evaluate(({ opacity }) => opacity)).toBe('0.6');
});

test('a name of 300 letters stays on the screen', async ({ page }) => {
  // One word without a space, so the line has no ordinary place to break.
  const vocative = 'Ż'.repeat(300);
  await page.route('**/api/v1/sso/client', async (route) => {
    const response = await route.fetch();
    // The real answer is passed on with its status and other fields; just `firstname` is replaced,
    // as a whole, by an object with this one form.
    await route.fulfill({ response, json: { ...(await response.json()), firstname: { vocative } } });
  });
  await signIn(page);
  const greeting = await page.getByRole('heading', { name: vocative }).boundingBox();
  // The right edge must lie within the screen: a heading at x 20 that is 350 wide ends at 370 and
  // fits a viewport of 390.
  expect(greeting!.x + greeting!.width).toBeLessThanOrEqual(page.viewportSize()!.width);
});
