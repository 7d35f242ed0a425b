/*
 * Disturbs the e-mail sign-in at awkward moments and checks that the customer can still go on. The
 * form is filled first and left unsent, so that a request can be held, silenced or given another
 * answer before the button is pressed. Held requests are released once the customer has lost the
 * connection or turned to something else, which shows what a late answer does. Most tests finish
 * with a sign-in that succeeds, as proof that nothing stays stuck.
 */
import { declineOffers, enter, expect, holdRequests, open, test } from './journey';

type Page = Parameters<typeof open>[0];

/**
 * The exact name keeps out longer ones that contain it, such as "Zaloguj się w inny sposób".
 */
const button = (page: Page) => page.getByRole('button', { name: 'Zaloguj się', exact: true });

async function fillForm(page: Page, login = 'ewa@example.com', password = 'haslo-ewy') {
  await open(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Tak' }).click();
  await page.getByLabel('Adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
}

test('a connection that goes while the customer signs in, and comes back', async ({ page }) => {
  await fillForm(page);
  const release = await holdRequests(page, '**/oauth/v1/token');
  await button(page).click();
  // While the request is held the button must refuse a second press, which would send the same
  // sign-in twice.
  await expect(button(page)).toBeDisabled();
  // The connection is cut before the release, so the request fails for want of a network and not
  // for a refusal.
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
  release();
  await expect(page.getByRole('heading', { name: 'Brak połączenia z internetem' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Odśwież' })).toBeDisabled();

  await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
  await page.getByRole('button', { name: 'Odśwież' }).click();
  // The refresh leads back to the start of the sign-in, so the details are entered again.
  await enter(page, 'ewa@example.com', 'haslo-ewy');
  await declineOffers(page);
  await expect(page.getByRole('heading', { name: 'Cześć, Ewo!' })).toBeVisible();
});

test('an answer that comes after the customer has turned away opens nothing', async ({ page, operator }) => {
  await fillForm(page);
  const release = await holdRequests(page, '**/oauth/v1/token');
  await button(page).click();
  await page.getByRole('button', { name: 'Firma' }).click();
  release();
  // Waits until the released request has reached the operator. Without this the business sign-in
  // could be over before the old one was ever answered.
  await expect
    .poll(async () => (await operator.requests()).some(({ path }) => path === '/oauth/v1/token'))
    .toBe(true);

  await page.getByLabel('Numer telefonu').fill('600800101');
  await page.getByLabel('Zorvo Kod 5').fill('Firma2026');
  await button(page).click();
  await declineOffers(page);
  await expect(page.getByText('600 800 101')).toBeVisible();
});

test('nobody has to wait for an answer to ask for a new password instead', async ({ page }) => {
  await fillForm(page);
  const release = await holdRequests(page, '**/oauth/v1/token');
  await button(page).click();
  await page.getByRole('button', { name: 'Nie pamiętam hasła' }).click();
  await expect(page.getByLabel(/Adres e-mail/)).toHaveValue('ewa@example.com');
  // Listening starts before the release, because an answer that arrived in between would be missed
  // and the wait would not end.
  const answered = page.waitForResponse('**/oauth/v1/token');
  release();
  await answered;

  // The answer has come by now, and the way back to the form must still be there instead of a home
  // screen.
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await enter(page, 'ewa@example.com', 'haslo-ewy');
  await declineOffers(page);
  await expect(page.getByRole('heading', { name: 'Cześć, Ewo!' })).toBeVisible();
});

test('an answer that never comes keeps nobody waiting', async ({ page }) => {
  await fillForm(page);
  // A handler that neither continues nor answers leaves the request hanging, so only the app's own
  // limit can end the wait.
  await page.route('**/oauth/v1/token', () => undefined);
  await button(page).click();
  await expect(button(page)).toBeDisabled();
  await page.clock.fastForward(30_000);
  await page.getByRole('button', { name: 'Rozumiem' }).click();
  // Needed before the next press, which would otherwise hang in the same way.
  await page.unroute('**/oauth/v1/token');
  await button(page).click();
  await declineOffers(page);
  await expect(page.getByRole('heading', { name: 'Cześć, Ewo!' })).toBeVisible();
});

test('a device that cannot be checked opens no session, and the next sign-in asks anew', async ({
  page,
  operator,
}) => {
  await fillForm(page);
  // The password is accepted, but the check of the device fails a single time. The second press
  // succeeds only if the check is asked for again.
  await operator.answer({ method: 'GET', path: '/api/v1/sso/trusted-device/*', status: 500, times: 1 });
  await button(page).click();
  await expect(page.getByText('Przepraszamy wystąpił błąd techniczny')).toBeVisible();
  await page.getByRole('button', { name: 'Rozumiem' }).click();
  await button(page).click();
  await declineOffers(page);
  await expect(page.getByRole('heading', { name: 'Cześć, Ewo!' })).toBeVisible();
});

test('a strange device without a contact for codes leads to the start', async ({ page, operator }) => {
  await fillForm(page);
  await operator.answer({
    method: 'GET',
    path: '/api/v1/sso/trusted-device/*',
    status: 200,
    body: { state: 'untrusted' },
  });
  // An untrusted device calls for a code, and the empty body names nowhere to send it. Both
  // answers stay in force, so trying again cannot get past this point.
  await operator.answer({
    method: 'GET',
    path: '/api/v1/sso/trusted-devices/verification-contact',
    status: 200,
    body: {},
  });
  await button(page).click();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  // Only the start picture is hurried, not the logout before it.
  await expect(page.getByRole('heading')).toHaveCount(0);
  await page.clock.fastForward(5000);
  await expect(page.getByLabel('Adres e-mail')).toBeVisible();
});
