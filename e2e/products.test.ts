/*
 * Walks through what a customer can look up and buy for a number: its services and data, a
 * package, roaming, a limit for the store and a subscription paid by card. The tests sign in, go
 * by the texts on the screen, and use operator to change the pace or the answers of the server
 * side. Such a change has to come before the click or the return to the app that it is meant to
 * affect, and a wait for a response has to start before whatever triggers it.
 */
import { atEachPace, expect, signIn, test, turn } from './journey';

test('a number’s details lead to what it can still have', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: /600 100 101/ }).click();
  await page.getByRole('button', { name: 'Zobacz usługi' }).click();
  await expect(page.getByRole('button', { name: 'Platformy streamingowe' })).toBeInViewport();
  // The button in view and the heading out of view together show that the page was scrolled to the
  // services, not merely opened.
  await expect(page.getByRole('heading', { name: 'Pakiety i Usługi' })).not.toBeInViewport();
  // Only attached, not visible: the page is scrolled, so the number may lie outside the view.
  await expect(page.getByRole('main').getByText('600 100 101')).toBeAttached();
});

test('the data of a number, day by day and hour by hour', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: /600 100 101/ }).click();
  await page.getByRole('button', { name: 'Internet', exact: true }).click();
  await expect(page.getByRole('banner').getByRole('heading', { name: 'Internet' })).toBeVisible();
  // The whole text has to be an amount: '512,5 MB' matches, '10 GB' does not. The locator looks
  // the element up anew at each use, so it later reads the day's figure.
  const total = page.getByText(/^[\d,]+\sMB$/);
  const ofMonth = await total.textContent();
  await page.getByRole('button', { name: 'dzień', exact: true }).click();
  // The month's text is kept as a plain string, so a changed figure proves that the view switched
  // to the day.
  await expect(total).not.toHaveText(ofMonth ?? '');
  await expect(page.getByRole('button', { name: /Dodatkowe 10 GB/ })).toBeVisible();
});

atEachPace(() => {
  test('a package is ordered, shows among what runs, and is given up', async ({ page, operator }) => {
    await signIn(page, 'ewa@example.com', 'haslo-ewy');
    const button = (name: string | RegExp) => page.getByRole('button', { name });
    await page.getByRole('tab', { name: /Usługi/ }).click();
    await button('Pakiety').click();
    await button(/Pakiet na weekend/).click();
    await button('Dalej').click();
    await page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }).click();
    await button('Zamawiam i płacę').click();
    await page.getByRole('heading', { name: 'Pakiet na weekend oczekuje na aktywację' }).waitFor();
    await button('Zamknij').click();
    // The package just ordered was the last one on offer, so the list is now empty.
    await page.getByText('Brak dostępnych pakietów i usług').waitFor();
    await page.goBack();

    await button(/Pakiet na weekend/).click();
    await operator.pace(60_000);
    await button('Zrezygnuj').click();
    await button('Potwierdzam').click();
    await button('Zamknij').click();
    // One pattern spans the name and the state, so both have to stand on the same button.
    await expect(button(/Pakiet na weekend.*Oczekuje na wyłączenie/)).toBeVisible();
  });
});

test('an order that lacked money can be made again right after the top-up', async ({ page, operator }) => {
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await page.getByRole('tab', { name: /Usługi/ }).click();
  await button('Roaming').click();
  await button(/Roaming 3 GB/).click();
  // Needed twice: the top-up leads back to a point before Dalej, where the terms have to be ticked
  // again.
  const accept = async () => {
    await button('Dalej').click();
    await page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }).click();
  };
  await accept();
  await button('Zamawiam i płacę').click();
  await button('Doładuj').click();
  // The payment page sits in an iframe, which page.getByRole does not look into; its button has
  // the same name as the one in the app.
  await page.frameLocator('iframe').getByRole('button', { name: 'Doładuj' }).click();
  await accept();

  // What was ticked stays while the customer is in another app, also when the return finds no answer.
  await turn(page, 'hidden');
  // '06:00' is six minutes on the page's clock, passed without real waiting.
  await page.clock.fastForward('06:00');
  const path = '/api/v1/subscription/*/product/activation';
  await operator.answer({ method: 'GET', path, status: 500, body: { status: 500 } });
  // Not awaited here: the wait has to be running before the page turns visible, or a quick
  // response would be missed.
  const answer = page.waitForResponse(/product\/activation/);
  await turn(page, 'visible');
  await answer;
  // Pressed without ticking anything again, which is the proof that the tick outlived the absence
  // and the failed answer.
  await button('Zamawiam i płacę').click();
  await expect(page.getByRole('heading', { name: 'Roaming 3 GB oczekuje na aktywację' })).toBeVisible();
});

test('the limit of the store is lowered, and its consent found', async ({ page }) => {
  await signIn(page, 'ewa@example.com', 'haslo-ewy');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await page.getByRole('tab', { name: /Usługi/ }).click();
  await button('Usługi dodatkowe').click();
  await button('Google Play').click();
  await button('Zmień limit').click();
  const limit = page.getByLabel(/^Ustaw limit/);
  await limit.click();
  await limit.click();
  // Typed keys go to whatever has the focus, hence the clicks on the field before.
  await page.keyboard.type('20');
  await button('Zmień').click();
  await button('Zamknij').click();
  await expect(page.getByText('20 zł / miesiąc')).toBeVisible();
  await button('Szczegóły zgody').click();
  await expect(page.getByRole('heading', { name: 'Zakupy w sklepie z aplikacjami' })).toBeVisible();
});

test('a subscription is ordered with a new card, which nobody has to give twice', async ({
  page,
  operator,
}) => {
  await signIn(page, 'piotr@example.com', 'haslo-piotra');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await page.getByRole('tab', { name: /Usługi/ }).click();
  await button('Platformy streamingowe').click();
  await button(/Seriale/).click();
  await button('Dalej').click();
  // Four fields share the start of their label, and nth counts from zero, so 0 to 3 covers them.
  for (const field of [0, 1, 2, 3])
    await page
      .getByLabel(/^Adres e-mail/)
      .nth(field)
      .fill('piotr@example.com');
  // all() takes the boxes present at that moment without waiting; the fields filled above have
  // already shown that the form is there.
  for (const terms of await page.getByRole('checkbox', { name: /^Akceptuję regulamin/ }).all())
    await terms.click();

  // Slowed before the order, so that the card is added in the frame while the app has not yet
  // learned of it.
  await operator.pace(60_000);
  await button('Zamawiam i płacę').click();
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: /^Dodaj kartę/ })
    .click();
  await button('Zamknij').click();
  await page.getByText('Usługa nie jest jeszcze zamówiona').waitFor();
  await button('Rozumiem').click();
  await button('Dalej').click();
  await button('Rozumiem').click();

  const card = page.waitForResponse(/payment\/reference\?/);
  // Back to full pace with the wait already running; once the card's response is in, Dalej leads
  // on to the card instead of a message.
  await operator.pace(0);
  await card;
  await button('Dalej').click();
  await expect(page.getByText('•••• 4242')).toBeVisible();
});
