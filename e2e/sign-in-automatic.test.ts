/*
 * Covers signing in without typing anything, where the mobile network itself tells who the
 * customer is. The first group starts on a cellular connection and the second on Wi-Fi, which has
 * to be left first. Around that the tests place absences of 16 minutes, a wish to leave, lost
 * connections, refused requests and links from e-mails, and check whether the customer ends up at
 * home, at the choice of sign-in or at a code. Operator answers are set before the app is opened,
 * since the sign-in begins with the start.
 */
import { expect, open, test, turn } from './journey';

test.describe('a phone on the mobile network', () => {
  test.use({ device: { carrier: 'Zorvo', connection: 'cellular' } });

  test('signs its owner in by itself', async ({ page }) => {
    await open(page);
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();

    await page.getByRole('button', { name: 'Dodaj inne numery' }).click();
    // Saying that there is no account yet leads to creating one. The answer "Tak" in a later test
    // leads to the login form instead.
    await page.getByRole('button', { name: 'Jeszcze nie' }).click();
    await expect(page.getByRole('heading', { name: /^Zakładanie/ })).toBeVisible();
  });

  test('signs them in again when they come back after a long time', async ({ page }) => {
    await open(page);
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
    await turn(page, 'hidden');
    await page.clock.fastForward(16 * 60_000);
    await turn(page, 'visible');
    // Nothing is pressed after the return. The passing of the start picture alone has to be enough
    // to reach the greeting.
    await page.clock.fastForward(4000);
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
  });

  test('leaves them out when they have asked to leave, until the app starts anew', async ({ page }) => {
    await open(page);
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await page.getByRole('tab', { name: 'Profil' }).click();
    await page.getByRole('button', { name: 'Wyloguj się' }).click();
    await page.clock.fastForward(4_000);
    await page.getByText('Jak chcesz się zalogować?').waitFor();
    // The same 16 minutes that sign the customer in again in the previous test must change nothing
    // here, because leaving was their own choice.
    await turn(page, 'hidden');
    await page.clock.fastForward(16 * 60_000);
    await turn(page, 'visible');
    await page.clock.fastForward(4_000);
    await expect(page.getByText('Jak chcesz się zalogować?')).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toHaveCount(0);
    // Opening the app afresh forgets that choice, so the automatic sign-in works again.
    await open(page);
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
  });

  test('signs them in again when they are back at a phone that was left open', async ({ page }) => {
    await open(page);
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
    await page.clock.fastForward(15 * 60_000);
    await expect(page.getByText('Brak aktywności')).toBeVisible();
    await page.clock.fastForward(20_000);
    // These four seconds follow the end of the session, so they are a jump of their own after the
    // 20 seconds of the warning.
    await page.clock.fastForward(4_000);
    await expect(page.getByText('Jak chcesz się zalogować?')).toBeVisible();
    // The message of the end still covers the screen, and the new sign-in waits until it has been
    // confirmed.
    await page.getByRole('button', { name: 'Przedłuż sesję' }).click();
    await page.getByRole('button', { name: 'OK', exact: true }).click();
    await page.clock.fastForward(4_000);
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
  });

  test('signs them in once the connection is back', async ({ page, operator }) => {
    const path = '/oauth/v1/preautorization-code';
    // The delay of five seconds keeps the sign-in under way long enough for the connection to be
    // cut in the middle of it.
    await operator.answer({ method: 'GET', path, status: 200, body: {}, delay: 5_000 });
    await open(page);
    await expect(page.getByText('Trwa logowanie')).toBeVisible();
    await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
    await expect(page.getByRole('img', { name: 'Ikona braku internetu' })).toBeVisible();
    // Puts the ordinary answers back before the connection returns. Otherwise the next attempt
    // would meet the slow, empty one again.
    await operator.answerAll();
    await page.evaluate(() => void (window.simulatedDevice!.connection = 'cellular'));
    await page.getByRole('main').getByRole('button').click();
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
  });

  test('signs them in after a start that could load nothing', async ({ page, operator }) => {
    // Failing a single time lets the start go wrong, while the press on the retry button gets a
    // proper answer.
    await operator.answer({ method: 'GET', path: '/api/v1/maintenance-info', status: 500, times: 1 });
    await open(page);
    await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
    await page.clock.fastForward(4000);
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
  });

  test('asks whoever has an account for nothing but the way into it', async ({ page }) => {
    await open(page);
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await page.getByRole('tab', { name: 'Profil' }).click();
    await page.getByRole('button', { name: 'Wymień kartę na eSIM' }).click();
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await page.getByRole('tab', { name: 'Start' }).click();
    await page.getByRole('button', { name: 'Dodaj inne numery' }).click();
    // Whoever says yes must land directly at the e-mail field, without any question in between.
    await page.getByRole('button', { name: 'Tak' }).click();
    await page.clock.fastForward(4000);
    await expect(page.getByLabel('Adres e-mail')).toBeVisible();
  });

  test('lets them out to the account that an e-mail is about, not for a link that leads to no account', async ({
    page,
  }) => {
    const home = page.getByRole('heading', { name: 'Cześć, Piotrze!' });
    // The function runs inside the browser and cannot see variables of the test, so the path is
    // handed over as an argument. For "login" it becomes "/tarvik/login".
    const follow = (link: string) =>
      page.evaluate((path) => window.simulatedDevice!.openLink!(path), `/tarvik/${link}`);
    // The %40 stands for the @ of the address, escaped as a query requires.
    const toCode = 'register/confirmation-code?email=piotr%40example.com';
    await open(page);
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await home.waitFor();

    // None of these may end the session: a plain login link, a confirmation that has run out, and
    // a password code without an address. An expiry of 1000 lies in 1970, whether counted in
    // seconds or in milliseconds.
    for (const link of ['login', `${toCode}&expiredDate=1000`, 'forgot-password/confirmation-code']) {
      await follow(link);
      // Waiting before the check matters, because the greeting is visible at first in any case and
      // a wrong move could come later.
      await page.clock.fastForward(5_000);
      await expect(home).toBeVisible();
    }
    await turn(page, 'hidden');
    await page.clock.fastForward(16 * 60_000);
    // The link arrives while the app is in the background and the session is already overdue, so
    // the expiry and the link meet on the return. The customer still has to end up at home.
    await follow('login');
    await turn(page, 'visible');
    await page.getByRole('button', { name: 'OK', exact: true }).click();
    await page.clock.fastForward(4_000);
    await expect(home).toBeVisible();

    await follow(toCode);
    await expect(page.getByRole('heading', { name: '4-cyfrowy kod' })).toBeVisible();
    await page.clock.fastForward(5_000);
    // The second look, five seconds later, makes sure that the automatic sign-in does not pull the
    // customer away from the code.
    await expect(page.getByRole('heading', { name: '4-cyfrowy kod' })).toBeVisible();
  });

  test('lets them confirm the account that they have ordered whenever they read the e-mail', async ({
    page,
  }) => {
    const code = page.getByRole('heading', { name: '4-cyfrowy kod' });
    await open(page);
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await page.getByRole('button', { name: 'Dodaj inne numery' }).click();
    await page.getByRole('button', { name: 'Jeszcze nie' }).click();
    await page.getByRole('heading', { name: /^Zakładanie/ }).waitFor();

    await turn(page, 'hidden');
    await page.clock.fastForward(16 * 60_000);
    const link = '/tarvik/register/confirmation-code?email=piotr%40example.com';
    // The phone tells of the link first, and in the same moment that the app is in front.
    await page.evaluate((path) => {
      // Link and return share one call into the page, so nothing else can come between them. Two
      // separate calls would leave a gap in which the app might already start signing in.
      window.simulatedDevice!.openLink!(path);
      // An own property hides the browser's read-only value. Being configurable, it can be defined
      // anew, which would throw otherwise.
      Object.defineProperty(document, 'visibilityState', { value: 'visible', configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, link);
    await expect(code).toBeVisible();

    await turn(page, 'hidden');
    // A second long absence, now spent on the code screen, must not replace it with an automatic
    // sign-in either.
    await page.clock.fastForward(16 * 60_000);
    await turn(page, 'visible');
    await page.clock.fastForward(4_000);
    await expect(code).toBeVisible();
  });

  test('leaves it to the customer when the network does not say who calls', async ({ page, operator }) => {
    // With a refusal in place of an identity, the app has to offer the manual ways of signing in.
    await operator.answer({ method: 'GET', path: '/oauth/v1/preautorization-code', status: 403 });
    await open(page);
    await expect(page.getByText('Jak chcesz się zalogować?')).toBeVisible();

    // It knows them by the time that they look again, and the phone has kept the app alive.
    await operator.answerAll();
    await turn(page, 'hidden');
    await page.clock.fastForward(16 * 60_000);
    await turn(page, 'visible');
    // The offer appears only to someone signed in, so the return alone has started a new attempt.
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
  });
});

test.describe('a phone on Wi-Fi', () => {
  test.use({ device: { carrier: null, connection: 'wifi' } });

  test('advises to leave it, and signs in as soon as that is done', async ({ page }) => {
    await open(page);
    await expect(page.getByText('Wyłącz Wi-Fi, aby zalogować się automatycznie')).toBeVisible();
    // Changing the network is the whole action. No button is pressed to start the sign-in.
    await page.evaluate(() => void (window.simulatedDevice!.connection = 'cellular'));
    await page.getByRole('button', { name: 'Nie teraz' }).click();
    await expect(page.getByRole('heading', { name: 'Cześć, Piotrze!' })).toBeVisible();
  });

  test('lets the customer sign in otherwise', async ({ page }) => {
    await open(page);
    await page.getByRole('button', { name: 'Zaloguj się w inny sposób' }).click();
    await expect(page.getByText('Jak chcesz się zalogować?')).toBeVisible();
  });
});
