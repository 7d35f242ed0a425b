/*
 * Drives the Android app through whole customer journeys on a phone made of plain objects,
 * pressing and reading its Polish labels as a customer would. A test describes the phone, with its
 * disk, secrets, arrays that collect alerts or opened addresses, and sometimes kits, and hands it
 * to startApp. The operator fixture sets answers beforehand and shows the requests and codes
 * afterwards. Two starts with the same phone act as a restart because they share its maps, while
 * comeBack opens a new window of a running app. Tests close the app before they expect its list of
 * errors to be empty.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { expect, test } from './journey';
import { newPhone, openHome, signIn } from './phone/customer';
import { createKits } from './phone/huaweiKits';
import { FROM_RECENT_APPS } from './phone/intent';
import { PAGES } from './phone/modules';
import { startApp, type App } from './phone/phone';

// Playwright runs the tests of this file one after another in this mode, even where the project is
// set to run fully in parallel, and a failed test does not skip those after it.
test.describe.configure({ mode: 'default' });

/**
 * The keypad has one labelled key for each digit, so the PIN goes in as five presses, from "Cyfra
 * 2" to "Cyfra 0". The same digits serve to choose the PIN, to repeat it and to unlock the app.
 */
async function typePin(app: App) {
  for (const digit of '24680') await app.press(`Cyfra ${digit}`);
}

test('the Android app signs in, and again with a PIN after a restart', async ({
  baseURL,
  operator,
}, info) => {
  // What moves the home screen's banners runs in a phone's native code.
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  // Both starts get this one object. Whatever the first app leaves in the disk and secrets maps is
  // what the second one finds, and a fresh phone would ask for the password instead.
  const phone = newPhone(baseURL!, info);
  const first = startApp(phone);
  await signIn(first, 'anna@example.com', 'haslo-anny');
  await first.press('Ustaw kod PIN');
  await typePin(first);
  // The keypad looks the same for both entries, so the prompt to repeat has to be there before the
  // second round of digits begins.
  await first.find('Wpisz kod PIN ponownie');
  await typePin(first);
  await first.press('Dalej');
  await first.press('Nie teraz');
  await first.find('Basia');
  expect(first.text()).not.toContain('Brak połączenia');
  first.close();
  // Joins the content of all files on the phone and looks for the PIN or the password in plain
  // text. The secrets map is a separate store and is not part of this check.
  expect([...phone.disk.values()].join()).not.toMatch(/24680|haslo-anny/);

  const second = startApp(phone);
  // A digit key right after the start shows that the stored PIN is asked for, with no address or
  // password in between.
  await second.find('Cyfra 1');
  await typePin(second);
  await second.find('Basia');
  // An area that was drawn out of sight wakes, and asks for its data.
  await second.press(/^Płatności\./);
  await second.find(/^Rachunek za /);
  second.close();
  expect([...first.errors, ...second.errors]).toEqual([]);
});

/**
 * 900,000 milliseconds. It measures the session and the idle time, and also how long the link for
 * a new password stays valid.
 */
const QUARTER = 15 * 60_000;

test('in a new window the session goes on for a quarter of an hour, and is not drawn afterwards', async ({
  baseURL,
  operator,
}, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  const alerts: string[] = [];
  const app = startApp({ ...newPhone(baseURL!, info), alerts });
  await openHome(app);
  await app.find('Basia');

  // 14 minutes, which is 840,000 ms and inside the limit, so the home screen must still be there.
  // The second return comes after 16 minutes, or 960,000 ms, and has to end at the sign-in form.
  await app.comeBack({ after: QUARTER - 60_000 });
  await app.find('Basia');
  await app.comeBack({ after: QUARTER + 60_000 });
  await app.find(/^Adres e-mail/);
  expect(app.seen()).not.toContain('Basia');
  expect(alerts).toEqual(['Sesja wygasła']);
  // The end of the session must reach the operator exactly once: no request would leave it open
  // there, and two would mean that the app ended it twice.
  const ends = (await operator.requests()).filter(({ path }) => path === '/oauth/v1/logout');
  expect(ends).toHaveLength(1);
  app.close();
  expect(app.errors).toEqual([]);
});

/**
 * A function, so that the expiry counts from the moment a test asks for the link and not from when
 * the file was loaded. The address is encoded, with %40 for the @ sign.
 */
const resetLink = () =>
  `tarvik://tarvik/forgot-password/confirmation-code?email=ewa%40example.com&expiredDate=${Date.now() + QUARTER}`;

test('each new window of the Android app follows its own link', async ({ baseURL }, info) => {
  const app = startApp(newPhone(baseURL!, info));
  await app.find('Zaloguj się w inny sposób');
  // The three windows get no link, a link and again no link. The last one must show the start
  // screen, so a link kept from the window before would be noticed.
  await app.comeBack({ intent: { data: resetLink() } });
  await app.find('4-cyfrowy kod');
  await app.comeBack();
  await app.find('Zaloguj się w inny sposób');
  app.close();
  expect(app.errors).toEqual([]);
});

test('a link is not followed again when the customer returns from the recent apps', async ({
  baseURL,
}, info) => {
  const phone = newPhone(baseURL!, info);
  const data = resetLink();
  // The two ways in which an old link comes back: with the saved state of an earlier window, or
  // with the flag that Android sets on an opening from the recent apps. In both, the link itself
  // is still in the intent and must be ignored.
  const returns = [{ intent: { data }, savedState: {} }, { intent: { data, flags: FROM_RECENT_APPS } }];
  for (const opening of returns) {
    // The opening is merged into the description of the phone, so the very first window of this
    // app already has the old intent.
    const app = startApp({ ...phone, ...opening });
    await app.find('Zaloguj się w inny sposób');
    app.close();
    expect(app.errors).toEqual([]);
  }
});

test('a tapped message is followed once, and not in place of the next one', async ({
  baseURL,
  operator,
}, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  const opened: string[] = [];
  // The name serves as id, title and end of the address, which makes two messages differ in all
  // three and shows in the opened list which one was followed.
  const message = (name: string) => ({
    messageId: name,
    notification: { title: name },
    data: { url: `https://zorvo.example/${name}` },
  });
  const app = startApp({ ...newPhone(baseURL!, info), opened });
  await openHome(app);
  await app.find('Basia');
  // This message reaches a window that is already running. The next one comes as the intent of a
  // new window, and both ways have to lead to the address of their own message.
  app.tapMessage(message('one'));
  await expect.poll(() => opened).toEqual(['https://zorvo.example/one']);
  await app.comeBack({ intent: { message: message('two') } });
  await expect.poll(() => opened).toEqual(['https://zorvo.example/one', 'https://zorvo.example/two']);
  await app.comeBack();
  // Waits until the third window has drawn the home screen. Counting the opened addresses any
  // earlier could pass before the app had its chance to follow a message again.
  await app.find('Basia');
  expect(opened).toHaveLength(2);
  app.close();
  expect(app.errors).toEqual([]);
});

test('a new window is held by nothing that the old one waited for', async ({ baseURL, operator }, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  const app = startApp(newPhone(baseURL!, info));
  await openHome(app);
  await app.press('Opłać teraz');
  await app.press('Przejdź do płatności');
  // The empty pattern matches any label, so the kind of the view alone decides. The payment page
  // has to be open before the window is replaced, or there would be nothing left waiting.
  await app.find(/^/, ({ kind }) => kind === 'RNCWebView');

  await app.comeBack();
  await app.find(/^Cześć, Anno/);
  // This message names a screen of the app instead of a web address. Reaching that screen proves
  // that the new window still handles messages after the old one went away in the middle of a
  // payment.
  const data = { deeplink: 'app://personal_data_email' };
  app.tapMessage({ messageId: 'one', notification: { title: 'Potwierdź swój adres' }, data });
  await app.find('Informacje kontaktowe');
  app.close();
  expect(app.errors).toEqual([]);
});

test('the mail app opens each time that the customer asks for it, and its code is checked for the address that got it', async ({
  baseURL,
  operator,
}, info) => {
  const opened: string[] = [];
  const app = startApp({ ...newPhone(baseURL!, info), opened });
  await app.press('Zaloguj się w inny sposób');
  await app.press('Dalej');
  await app.press(/^Tak/);
  // With the blank of a suggested word.
  await app.type(/^Adres e-mail/, 'anna@example.com ');
  await app.press('Nie pamiętam hasła');
  await app.press('Dalej');
  // The second turn is the one that matters. A launcher that still waits for the first app to
  // return refuses another start, and the list would stay at one entry.
  for (const times of [1, 2]) {
    await app.press('Przejdź do skrzynki odbiorczej');
    await expect.poll(() => opened).toHaveLength(times);
  }
  await app.press('Wpisz kod');
  // The whole code goes into the first field, which has to spread it over the others. The blank
  // after the 1 in the pattern belongs to the label.
  await app.type(/numer 1 /, (await operator.codes())[0]!.code);
  await app.find('Ustaw nowe hasło');
  const asked = (await operator.requests()).filter(({ path }) => path.includes('/password/reset'));
  const address = 'anna@example.com';
  // Bodies arrive as JSON text and are parsed first. The list must have exactly two entries, both
  // with the address without the blank that was typed after it.
  expect(asked.map(({ body }) => JSON.parse(body) as object)).toMatchObject([
    { email: address },
    { email: address },
  ]);
  app.close();
  expect(app.errors).toEqual([]);
});

test('a document that no app on the phone opens is told, also to who has turned to another app meanwhile', async ({
  baseURL,
  operator,
}, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  const alerts: string[] = [];
  // This object is passed to startApp as it is, not spread into a new one, because isAway is
  // switched on it while the app runs. Without a viewer, the launcher rejects a start that carries
  // a document.
  const phone = { ...newPhone(baseURL!, info), alerts, hasViewer: false, isAway: false };
  const app = startApp(phone);
  await openHome(app);
  await app.press(/^Płatności/);
  await app.press(/^Rachunek za /);
  await app.press(/^e-Faktura/);
  await app.press(/pdf/);
  await expect.poll(() => alerts).toEqual(['Błąd']);

  await app.press(/pdf/);
  // The phone counts as away before the app is told so, and is back before the app hears that it
  // is active. The app therefore never gets an event that contradicts the state of the phone.
  phone.isAway = true;
  app.tell('appStateDidChange', { app_state: 'background' });
  // Leaves a second for the opening to fail while the app is in the background, where the customer
  // would not see an alert.
  await new Promise((done) => setTimeout(done, 1000));
  phone.isAway = false;
  app.tell('appStateDidChange', { app_state: 'active' });
  // One more alert than before: the failure is neither lost in the background nor told twice.
  await expect.poll(() => alerts).toEqual(['Błąd', 'Błąd']);
  app.close();
  expect(app.errors).toEqual([]);
});

test('a keyboard that goes while another app is in front leaves no gap', async ({ baseURL }, info) => {
  const app = startApp(newPhone(baseURL!, info));
  await app.press('Zaloguj się w inny sposób');
  await app.press('Dalej');
  await app.press(/^Tak/);
  await app.type(/^Adres e-mail/, 'anna@example.com');
  // A gap is room for the keyboard below the content, taken here as a bottom padding of at least
  // 300. A view without padding gives NaN, which is not >= 300 and so does not count.
  const hasGap = () =>
    app.screen.views().some(({ properties }) => Number(properties['paddingBottom']) >= 300);
  // The gap has to be seen first, or its absence at the end would prove nothing.
  await expect.poll(hasGap).toBe(true);
  // Nothing moves: only the layout tells.
  app.tell('keyboardDidHide', { endCoordinates: { height: 0 } });
  await expect.poll(hasGap).toBe(false);
  app.close();
  expect(app.errors).toEqual([]);
});

test('a web page that is lost can be opened again, and its address stays out of the log', async ({
  baseURL,
  operator,
}, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  const phone = newPhone(baseURL!, info);
  const app = startApp(phone);
  await openHome(app, 'piotr@example.com', 'haslo-piotra');
  await app.press(/^Płatności/);
  await app.find('5,20 zł');
  await app.press('Doładuj');
  // Android ends the page's process when memory is short.
  for (const loss of ['topRenderProcessGone', 'topLoadingError']) {
    // Each loss is reported to the web view with an address that carries a token. The button to
    // try again must appear both times, so the second turn also shows that the reopened page can
    // be lost and recovered.
    await app.report(({ kind }) => kind === 'RNCWebView', loss, {
      url: 'https://zorvo.example/?token=SECRET',
    });
    await app.press('Spróbuj ponownie');
  }
  await app.find(/^/, ({ kind }) => kind === 'RNCWebView');
  // Gives the app half a second to write its log to the disk before the files are read.
  await new Promise((done) => setTimeout(done, 500));
  const log = [...phone.disk.values()].join();
  // Shows that the log was really written. Without this line, an empty disk would satisfy the
  // check for the token below.
  expect(log).toContain('A web view opened');
  expect(log).not.toContain('SECRET');
  app.close();
  expect(app.errors).toEqual([]);
});

test('whoever uses a web page is not taken for gone', async ({ baseURL, operator }, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  const alerts: string[] = [];
  const app = startApp({ ...newPhone(baseURL!, info), alerts });
  await openHome(app, 'piotr@example.com', 'haslo-piotra');
  await app.press(/^Płatności/);
  await app.find('5,20 zł');
  await app.press('Doładuj');
  const page = await app.find(/^/, ({ kind }) => kind === 'RNCWebView');
  // 14 minutes pass, then a tap on the page, then 14 more. Those 28 minutes raise no alert because
  // only 14 lie after the tap. One further minute completes the 15, and the alert appears.
  app.wait(QUARTER - 60_000);
  app.screen.tap(page);
  app.wait(QUARTER - 60_000);
  expect(alerts).toEqual([]);
  app.wait(60_000);
  expect(alerts).toEqual(['Brak aktywności']);
  app.close();
  expect(app.errors).toEqual([]);
});

test('a payment page that asks for an app leads on whoever has not got it, each time', async ({
  baseURL,
  operator,
}, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  // Android's own module for links, on a phone where no app takes the address: openURL always
  // rejects, and the app was not started by a link.
  const IntentAndroid = {
    getInitialURL: () => Promise.resolve(null),
    openURL: () => Promise.reject(new Error('Could not open URL')),
  };
  const app = startApp({ ...newPhone(baseURL!, info), kits: { IntentAndroid } });
  await openHome(app, 'piotr@example.com', 'haslo-piotra');
  await app.press(/^Płatności/);
  await app.find('5,20 zł');
  await app.press('Doładuj');
  const page = 'https://bank.example/zaplac?id=2';
  // The same request is made twice, and the list of visited pages must grow from one to two. An
  // app that remembered the first request and skipped an equal one would fail in the second turn.
  for (const visited of [[page], [page, page]]) {
    await app.report(({ kind }) => kind === 'RNCWebView', 'topShouldStartLoadWithRequest', {
      url: `intent://zaplac/2#Intent;scheme=moj-bank;S.browser_fallback_url=${encodeURIComponent(page)};end`,
    });
    await expect.poll(() => app.screen.visited).toEqual(visited);
  }
  app.close();
  expect(app.errors).toEqual([]);
});

test('documents, and what web pages keep, stay for their customer and go when another one signs in', async ({
  baseURL,
  operator,
}, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 99 });
  const phone = { ...newPhone(baseURL!, info), opened: [] as string[] };
  const first = startApp(phone);
  await openHome(first);
  await first.press(/^Płatności/);
  await first.press(/^Rachunek za /);
  await first.press(/^e-Faktura/);
  await first.press(/pdf/);
  // Other apps cannot read a file: address of this app, so the document has to be handed over
  // under its content: address.
  await expect.poll(() => phone.opened).toEqual([expect.stringMatching(/^content:.*faktura/)]);
  // Puts an entry in the place where web pages keep their data, since no real page runs here. Its
  // value does not matter, only whether the name is still on the disk later.
  phone.disk.set(PAGES, 'anna');
  first.close();

  // Counts names, not content: the invoice and the entry of the web pages make 2, and 0 means that
  // both are gone.
  const left = () =>
    [...phone.disk.keys()].filter((name) => name === PAGES || name.includes('faktura')).length;
  // The order matters. Anna returns first and must find both traces, then Ewa signs in on the same
  // phone and must find none.
  for (const [login, password, name, traces] of [
    ['anna@example.com', 'haslo-anny', /^Cześć, Anno/, 2],
    ['ewa@example.com', 'haslo-ewy', /^Cześć, Ewo/, 0],
  ] as const) {
    const next = startApp(phone);
    // The form is already open at this start, so the three presses with which signIn begins are
    // left out.
    await next.type(/^Adres e-mail/, login);
    await next.type(/^Hasło/, password);
    await next.press('Zaloguj się');
    await next.find(name);
    // Counted once, without polling: the traces must be gone by the time the new customer is
    // greeted.
    expect(left()).toBe(traces);
    next.close();
    expect(next.errors).toEqual([]);
  }
});

test('the Android app takes the code from a text message', async ({ baseURL, operator }, info) => {
  const app = startApp(newPhone(baseURL!, info));
  await signIn(app, 'nowe-urzadzenie@example.com', 'haslo-urzadzenie');
  await app.press('Nie teraz');
  await app.press('Dalej');
  await app.find('4-cyfrowy kod');
  const [sent] = await operator.codes();
  // Plays the event with which the library for text messages passes one on. Nothing is typed, so
  // the app has to find the code in the text and submit it itself.
  app.tell('com.faizalshap.otpVerify:otpReceived', `Kod do aplikacji Tarvik: ${sent?.code}`);
  await app.find('Gotowe');
  app.close();
  expect(app.errors).toEqual([]);
});

test('a document that does not look like one opens outside the Android app, and leaves no empty page', async ({
  baseURL,
  operator,
}, info) => {
  // The address has no .pdf in it, and only the content type of the answer tells what it is. The
  // body is empty because no one has to draw it.
  const documents = createServer((_request, response) => {
    response.writeHead(200, { 'content-type': 'application/pdf' }).end();
  });
  // Port 0 lets the system pick a free one. The address is known only once the server listens,
  // hence the wait before the port is read.
  await new Promise<void>((ready) => documents.listen(0, 'localhost', ready));
  const url = `http://localhost:${(documents.address() as AddressInfo).port}/regulamin?id=7`;
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  await operator.answer({
    method: 'GET',
    path: '/api/v1/subscription/48600200101/tariff',
    status: 200,
    body: { name: 'Plan M', documents: [{ name: 'Regulamin', url }] },
    times: 9,
  });
  const phone = { ...newPhone(baseURL!, info), opened: [] as string[] };
  const app = startApp(phone);
  await openHome(app, 'piotr@example.com', 'haslo-piotra');
  await app.press(/^Profil/);
  await app.press('Plan taryfowy');
  await app.press('Regulamin');
  await expect.poll(() => phone.opened).toEqual([url]);
  // The plan must be in front again after the document has left for another app, and the next line
  // checks that no page with its address stayed behind.
  await app.find('Plan M');
  expect(app.text()).not.toContain('localhost');
  app.close();
  documents.close();
  expect(app.errors).toEqual([]);
});

const signInAndOpenShops = async (app: App) => {
  await openHome(app);
  await app.press(/^Pomoc/);
  await app.press('Punkty obsługi');
};

test("the Android app shows the shops on Huawei's map", async ({ baseURL, operator }, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  const started: string[] = [];
  const app = startApp({ ...newPhone(baseURL!, info), brand: 'HUAWEI', kits: createKits(started) });
  await signInAndOpenShops(app);
  // The list is filled by the kits themselves, so it shows that both were started, the map with
  // its country before the location.
  expect(started).toEqual(['map DE', 'location']);

  const isMap: Parameters<App['report']>[0] = ({ kind }) => kind === 'HMSMapView';
  await app.report(isMap, 'topMapReady');
  // The camera flies to where the phone was last.
  await app.report(
    (view) =>
      isMap(view) &&
      JSON.stringify(view.properties['camera']) ===
        '{"target":{"latitude":50.0647,"longitude":19.945},"zoom":12}',
    'topCameraIdle',
    { lat: 50.0647, lng: 19.945, zoom: 15 },
  );
  await app.press('Szukaj tutaj');
  // Picks a marker for a single shop. A title that ends in "więcej" is passed over, as a click on
  // it would not lead to the details of one shop.
  await app.report(
    ({ kind, properties }) => kind === 'HMSMarkerView' && !/więcej$/.test(String(properties['title'])),
    'topInternalClick',
  );
  await app.find(/^Salon Zorvo Kraków/);
  app.close();
  expect(app.errors).toEqual([]);
});

test("without Huawei's kits the Android app says that there is no map", async ({
  baseURL,
  operator,
}, info) => {
  await operator.answer({ method: 'GET', path: '/api/v2/banners', status: 200, body: {}, times: 9 });
  // The brand alone makes the app look for Huawei's map, and without kits it has to say so instead
  // of failing.
  const app = startApp({ ...newPhone(baseURL!, info), brand: 'HUAWEI' });
  await signInAndOpenShops(app);
  await app.find('Na tym urządzeniu nie możemy pokazać mapy.');
  app.close();
  expect(app.errors).toEqual([]);
});
