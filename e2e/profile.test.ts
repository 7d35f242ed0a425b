/*
 * Exercises the profile: signing out, arranging the home screen, documents, consents and the way
 * to the store. Outcomes are read from the screen, from the requests that operator has recorded,
 * and from simulatedDevice.opened, which lists the addresses handed over to the device. The tests
 * enter by signing in and choosing the profile tab; the two about the store give the device its
 * properties through test.use, before the page exists.
 */
import { atEachPace, expect, holdRequests, signIn, test } from './journey';

test('the profile leads out of the app', async ({ page, operator }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Profil/ }).click();
  // The home screen greets with the same words, so more than one heading may match; last() takes
  // the later one in the document.
  await expect(page.getByRole('heading', { name: 'Cześć, Anno!' }).last()).toBeVisible();
  await page.getByRole('button', { name: 'Wyloguj się' }).click();

  await expect(page.getByLabel('Adres e-mail')).toBeVisible();
  await expect(page.getByText('Anno')).toBeHidden();
  // A screen that looks signed out is not enough: the operator must have been told as well.
  expect((await operator.requests()).map(({ path }) => path)).toContain('/oauth/v1/logout');
});

test('a section is dragged off the home screen, except the one that always stays', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await page.getByRole('button', { name: 'Ustawienia' }).click();
  await page.getByRole('button', { name: 'Ekran startowy' }).click();

  const border = page.getByRole('heading', { name: 'Więcej treści' });
  const drag = async (title: string) => {
    await page.getByRole('main').getByText(title).hover();
    await page.mouse.down();
    // A short hold tells a drag from a scroll.
    await page.clock.runFor(100);
    // Measured while the section is held and anew for each drag, since lifting or moving a section
    // can shift the heading.
    const { x, y, height } = (await border.boundingBox())!;
    // With the heading at y 500 and 30 high, the pointer ends at 570, which is 40 below its lower
    // edge. The five steps give the app moves in between, as a real finger would.
    await page.mouse.move(x + 40, y + height + 40, { steps: 5 });
    await page.mouse.up();
  };
  await drag('Numery należące do Ciebie');
  await drag('Oferty dla Ciebie');
  // The assertion accepts a single match only, so it also proves that the first drag, of the
  // numbers, hid nothing.
  await expect(page.getByRole('button', { name: /, niewidoczne/ })).toHaveAccessibleName(/Oferty/);

  await page.getByRole('button', { name: 'Gotowe' }).click();
  await expect(page.getByRole('tab', { name: /^Start/, selected: true })).toBeVisible();
});

test('documents open outside the app, a contract inside', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await page.getByRole('button', { name: 'Dokumenty i umowy' }).click();
  await page.getByRole('link', { name: 'Polityka prywatności' }).click();
  // Comparing the whole list means that exactly one address was opened, and that it is a web
  // address.
  expect(await page.evaluate(() => window.simulatedDevice!.opened)).toEqual([
    expect.stringMatching(/^https?:/),
  ]);
  await page.getByRole('button', { name: '600 100 102' }).last().click();
  await expect(page.getByRole('heading', { name: '600 100 102' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Skopiuj Numer konta do wpłaty' })).toBeVisible();
});

test('a consent on its way is given once, and shows in the list that the customer went back to', async ({
  page,
  operator,
}) => {
  await signIn(page, 'ewa@example.com', 'haslo-ewy');
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await page.getByRole('button', { name: 'Zarządzanie zgodami' }).click();
  await page.getByText('Oferty na adres e-mail').click();

  // Holding begins before the click, so the answer cannot arrive until answer() is called below.
  const answer = await holdRequests(page, /\/consents$/, 'POST');
  // Both clicks happen within one call inside the page, so no response can come between them.
  await page.getByRole('button', { name: 'Wyraź zgodę' }).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  const given = page.getByRole('img', { name: 'Ikona zaznaczonej zgody' });
  // The list is awaited first, because a count of zero would also hold on a screen that has not
  // loaded yet.
  await expect(page.getByText('Oferty przez telefon i SMS')).toBeVisible();
  await expect(given).toHaveCount(0);
  answer();
  await expect(given).toHaveCount(1);
  await expect(page.getByText(/^Zlecenie wyrażenia zgody/)).toBeHidden();
  const sent = (await operator.requests()).filter(
    ({ method, path }) => method === 'POST' && path.endsWith('/consents'),
  );
  // Two clicks, one request: the second was swallowed while the first was on its way.
  expect(sent).toHaveLength(1);
});

atEachPace(() => {
  test('a consent is given for one of several numbers', async ({ page }) => {
    await signIn(page);
    await page.getByRole('tab', { name: /^Profil/ }).click();
    await page.getByRole('button', { name: 'Zarządzanie zgodami' }).click();
    await page.getByRole('radio', { name: '600 100 102' }).click();
    await page.getByRole('button', { name: 'Gotowe' }).click();

    const given = page.getByRole('img', { name: 'Ikona zaznaczonej zgody' });
    await page.getByText('Oferty na adres e-mail').click();
    // No consent is given at the start, so the count of one further down can only come from this
    // flow.
    await expect(given).toBeHidden();
    await page.getByRole('button', { name: 'Wyraź zgodę' }).click();
    await expect(page.getByText('Zlecenie wyrażenia zgody zostało przyjęte do realizacji')).toBeVisible();
    await page.clock.fastForward(5000);
    await page.getByRole('button', { name: 'Gotowe' }).click();
    await expect(given).toHaveCount(1);

    // The way back ends the flow where it began.
    await page.evaluate(() => window.simulatedDevice!.pressBack!());
    await expect(page.getByRole('button', { name: 'Wyloguj się' })).toBeVisible();
  });
});

test.describe('with a newer version in the store', () => {
  test.use({ device: { storeVersion: '99.0' } });

  test('the profile leads to it', async ({ page }) => {
    await signIn(page);
    await page.getByRole('tab', { name: /^Profil/ }).click();
    await page.getByRole('button', { name: 'Uaktualnij' }).click();
    expect(await page.evaluate(() => window.simulatedDevice!.opened)).toEqual([
      'market://details?id=com.tarvik.app',
    ]);
  });
});

test.describe("on a device with Huawei's services", () => {
  // The same store version as in the group above, so the missing update button is down to
  // huaweiServices alone.
  test.use({ device: { storeVersion: '99.0', huaweiServices: true } });

  test('no update is offered, and a smile leads to its own store', async ({ page }) => {
    await signIn(page);
    await page.getByRole('tab', { name: /^Profil/ }).click();
    await page.getByRole('button', { name: 'Lubię tę apikacje' }).click();
    expect(await page.evaluate(() => window.simulatedDevice!.opened)).toEqual([
      'appmarket://details?id=C100000001',
    ]);
    // Checked after the smile was pressed, when the profile is surely on the screen.
    await expect(page.getByRole('button', { name: 'Uaktualnij' })).toHaveCount(0);
  });
});
