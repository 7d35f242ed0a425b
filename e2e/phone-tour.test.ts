/*
 * Runs the Android app without a device, against the test operator, and checks its layout on three
 * sizes of window. For each window a test starts the app, opens the home screen and follows the
 * tour: press a tab, press through to a screen, find its text, look for faults, go back. Faults in
 * a screen are gathered softly, while errors of the app and the headers of its requests are
 * checked once at the end.
 */
import { loadYoga } from 'yoga-layout/load';

import { expect, test } from './journey';
import { newPhone, openHome } from './phone/customer';
import { findFaults } from './phone/layout/faults';
import { createLayout } from './phone/layout/layout';
import { startApp } from './phone/phone';
import { usualWindow, type Window } from './phone/window';

/**
 * Asks for an amount after the number, so a label with the number alone does not match.
 */
const number = /^600 100 103.*zł/;

/** Each tab, screens of each feature, and what stands on that screen alone. */
const tour: [tab: RegExp, presses: (string | RegExp)[], shown: string | RegExp][] = [
  [/^Start/, [], 'Basia'],
  [/^Usługi/, [], 'Gotowe'],
  [/^Start/, [number], 'Zobacz usługi'],
  [/^Start/, [number, 'Internet', 'Zużycie danych'], 'Łącznie:'],
  [/^Start/, [number, 'Internet', /^Dodatkowe 50 GB/], 'Dla numeru: 600 100 103'],
  [/^Start/, [number, 'Usługi dodatkowe', /Premium Rate/], /^Pozostało.* z /],
  [/^Start/, [number, 'Usługi dodatkowe', /Premium Rate/, 'Zmień limit'], '200 zł'],
  [/^Płatności/, [], /^Rachunek za /],
  [/^Płatności/, [/^Rachunek za /], 'Data wystawienia'],
  [/^Płatności/, ['Przejdź do płatności'], 'Karta płatnicza'],
  [/^Usługi/, [], 'Poczta głosowa'],
  [/^Profil/, [], 'Wyloguj się'],
  [/^Profil/, ['Bezpieczeństwo'], 'Logowanie kodem PIN'],
  [/^Profil/, ['Dane osobowe'], 'Adres domowy'],
  [/^Profil/, ['Zarządzanie zgodami'], 'Wybierz numer'],
  [/^Profil/, ['Dokumenty i umowy'], 'Polityka prywatności'],
  [/^Profil/, ['Wymień kartę na eSIM'], 'Wybierz kartę'],
  [/^Pomoc/, [], 'Punkty obsługi'],
  [/^Pomoc/, ['Punkty obsługi'], 'Szukaj tutaj'],
  [/^Start/, [/^Do zapłatyZa okres/, 'Zapłać', 'Dane do przelewu'], /^Zorvo sp/],
];

/**
 * The other two differ from the usual window only in the fields named here, so a fault found in
 * just one of them points to its size or type.
 */
const windows: Record<string, Window> = {
  'a usual phone': usualWindow,
  'a small phone': { ...usualWindow, width: 320, height: 640 },
  'a phone with large type': { ...usualWindow, fontScale: 1.5 },
};

for (const [name, window] of Object.entries(windows))
  test(`the Android app opens each tab and a screen of each feature on ${name}, and every text and button can be seen`, async ({
    baseURL,
    operator,
  }, info) => {
    // What moves the home screen's banners runs in a phone's native code.
    await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 99 });
    // Not all customers have the new way to pay yet.
    const body = { accountsList: [{ featureFlags: [{ id: 'newPaymentGateway', enabled: false }] }] };
    // Enough repeats for the whole tour, since the app may ask more than once.
    await operator.answer({ method: 'GET', path: '/api/v1/feature-flags', status: 200, body, times: 99 });
    // The same window goes to the layout, the app and the search for faults; with different ones,
    // boxes would be measured against the wrong edges.
    const layOut = createLayout(await loadYoga(), window);
    const app = startApp({ ...newPhone(baseURL!, info), window, layOut });
    await openHome(app);
    for (const [tab, presses, shown] of tour) {
      await app.press(tab);
      for (const label of presses) await app.press(label);
      await app.find(shown);
      // What has come last is placed.
      await new Promise((done) => setTimeout(done, 300));
      // Soft checks let the tour go on after a fault, and the message names the screen by its
      // expected text, so one run reports every faulty screen.
      expect.soft(app.torn(), String(shown)).toEqual([]);
      expect.soft(findFaults(app.screen.boxes(), app.screen.pageOf, window), String(shown)).toEqual([]);
      // As many steps back as presses, none for a bare tab, so that the next row can press its
      // tab.
      await app.goBack(presses.length);
    }
    app.close();
    expect(app.errors).toEqual([]);
    // Nothing that the operator told stays on the phone's disk.
    const requests = await operator.requests();
    // Lists the requests whose header is anything but no-store, or missing; a single one fails the
    // test.
    expect(requests.filter(({ headers }) => headers['cache-control'] !== 'no-store')).toEqual([]);
  });
