/*
 * Checks how the areas of the home screen live side by side: what they load and when, how tabs,
 * swipes and links move between them, and what the browser's history does with the screens above
 * them. Several journeys look at the document and at what is in sight separately, because areas
 * are drawn before they are chosen and remain while something covers them. What the app asks for
 * and reports is read from the operator's list of requests.
 */
import { expect, signIn, test } from './journey';
import { openSecurity } from './openSecurity';
import { swipe } from './finger';

test('the help tab tells of new mail until it has been read', async ({ page, operator }) => {
  // Only the first question gets this total of 2. The next one gets the operator's own answer, so
  // the hint goes away as soon as the app asks again.
  await operator.answer({
    method: 'GET',
    path: '/api/v1/contact/messages',
    status: 200,
    times: 1,
    body: { total: 2 },
  });
  await signIn(page);
  const news = page.getByRole('tab', { name: /^Pomoc.*Masz nowe wiadomości/ });
  await expect(news).toBeVisible();

  // Read on another device meanwhile.
  await page.getByRole('button', { name: '600 100 101' }).click();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  // The tab has to be back before the missing hint means anything, as it is also missing while the
  // number's screen covers it.
  await expect(page.getByRole('tab', { name: /^Pomoc/ })).toBeVisible();
  await expect(news).toBeHidden();
});

test('an area is drawn ahead, but asks and reports nothing until the customer turns to it', async ({
  page,
  operator,
}) => {
  // Joins address and body of each request, so that one pattern finds a loaded resource as well as
  // a reported view.
  const heard = async () => (await operator.requests()).map(({ path, body }) => path + body).join('\n');
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  await expect(page.getByRole('button', { name: /^600 200 101/ })).toBeVisible();
  // The selector counts the areas in the document, the hidden ones included; the role below counts
  // only what is exposed to assistive technology, which is the one chosen.
  await expect(page.locator('main')).toHaveCount(5);
  await expect(page.getByRole('main')).toHaveCount(1);
  expect(await heard()).not.toMatch(/48600200101\/products|packages_services_view|help_view/);

  await page.getByRole('tab', { name: /^Usługi/ }).tap();
  // The request follows the tap with some delay, so the list is read again until it is there.
  await expect.poll(heard).toMatch(/48600200101\/products/);
  await expect.poll(heard).toMatch(/packages_services_view/);
  expect(await heard()).not.toMatch(/help_view/);
});

test('the browser calls a page by its title, or else by the name of the app', async ({ page }) => {
  await signIn(page);
  await expect(page).toHaveTitle('Start');
  await page.getByRole('tab', { name: /^Pomoc/ }).tap();
  await expect(page).toHaveTitle('Tarvik');
});

test('a swipe shows the next area while the finger is still down, and leads to it', async ({ page }) => {
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  await expect(page.getByRole('button', { name: /^600 200 101/ })).toBeVisible();

  // The finger goes from x 380 to x 60 and stays down until the returned function is called, which
  // leaves time to look at the screen in between.
  const lift = await swipe(page, [380, 600], [60, 600]);
  // The next area is not chosen yet and may still be hidden from assistive technology, so its
  // heading is searched for among hidden ones, too.
  await expect(page.getByRole('heading', { name: 'Płatności', includeHidden: true })).toBeInViewport();
  await lift();
  await expect(page.getByRole('tab', { name: /^Płatności/, selected: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Doładuj' })).toBeInViewport();
});

test('the areas live on under a screen that covers them', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Płatności/ }).tap();
  await page.getByRole('button', { name: 'Na Kartę' }).click();
  await openSecurity(page);
  await expect(page.getByRole('button', { name: /Zaufane urządzenia/ })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).click();

  // The home screen is the one that tells of it.
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'none'));
  await expect(page.getByText('Brak połączenia z internetem')).toBeVisible();
  await page.evaluate(() => void (window.simulatedDevice!.connection = 'wifi'));
  await page.getByRole('tab', { name: /^Płatności/ }).click();
  // The choice was made before the other screens were opened. An area that was built anew would
  // have lost it.
  await expect(page.getByRole('button', { name: 'Na Kartę', pressed: true })).toBeVisible();
});

test('a link home leads back to the first area, from wherever the customer is', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: /^Profil/ }).click();
  await page.getByRole('button', { name: 'Dokumenty' }).click();
  await expect(page.getByRole('heading', { name: 'Inne dokumenty' })).toBeVisible();
  await page.evaluate((message) => window.simulatedDevice!.receivePush!(message, 'tapped'), {
    messageId: 'home',
    notification: { title: 'Start' },
    data: { deeplink: 'app://home' },
  });
  await expect(page.getByRole('tab', { name: /^Start/ })).toHaveAttribute('aria-selected', 'true');
  // Hidden headings count as well, so a second home screen laid over the first would make two.
  await expect(page.getByRole('heading', { name: /^Numery należące/, includeHidden: true })).toHaveCount(1);
});

test('steps back in the browser close screens, however quick they are, and not the app', async ({ page }) => {
  // Puts a page before the app into the tab's history, so that a step too many would leave the
  // app.
  await page.goto('/offer/roaming');
  await signIn(page);
  await page.getByRole('button', { name: /^600 100 103/ }).click();
  await page.getByRole('button', { name: 'Płatności' }).click();
  await page.getByRole('button', { name: 'Historia płatności' }).click();
  await page.getByRole('button', { name: 'Historia doładowań' }).click();
  await expect(page.getByRole('heading', { name: 'Historia doładowań' })).toBeVisible();

  // A browser's own button passes over what a page adds after a step back, and leaves the page. A journey cannot press it.
  const added = await page.evaluateHandle(() => {
    // From here on the page's pushState only collects what it is given. The list stays in the page
    // behind the handle, so entries that come after this call are seen when it is read below.
    const entries: unknown[] = [];
    history.pushState = (entry) => void entries.push(entry);
    history.back();
    history.back();
    return entries;
  });
  // Four screens are open, and two steps back close the refills and the payment history. Waiting
  // for this one also makes sure that both steps were handled before the list is read.
  await expect(page.getByRole('heading', { name: 'Stan konta' })).toBeVisible();
  expect(await added.jsonValue()).toEqual([]);
});

test('a step back from the home screen leads to the page before the app', async ({ page }) => {
  await page.goto('/offer/roaming');
  await signIn(page);
  await page.getByRole('button', { name: /^600 100 103/ }).click();
  // Closes the screen of the number and stays in the app.
  await page.goBack();
  await expect(page.getByRole('tab', { name: /^Start/ })).toBeVisible();
  await page.evaluate(() => history.back());
  // With no screen left to close, the second step goes past the app to the page opened first.
  await expect(page).toHaveURL(/roaming/);
});
