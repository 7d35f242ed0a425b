/*
 * Exchanges the card of a number for an eSIM, from the choice of the number through the proof of
 * identity to the last step. The first test does it twice for the same number, since the way
 * differs by device: another one gets a picture of the code and a PDF, this one a code to copy.
 * The second holds the answer back, so that the order seems to fail, and then checks that the eSIM
 * is not left behind by mistake.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './journey';
import { openExchange, proveExchange } from './openExchange';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const title = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).waitFor();

test('a card becomes an eSIM for another device, and then for this one', async ({ page }) => {
  test.slow();
  await signIn(page);

  // Begins where the device is asked for and ends at the last step; the number has to be chosen
  // before.
  const order = async (device: string) => {
    await proveExchange(page, device);
    await press(page, 'Dalej');
    await title(page, /^Ostatni krok/);
  };

  await openExchange(page);
  await page.getByRole('radio', { name: /600 100 102/ }).click();
  await press(page, 'Dalej');
  await press(page, 'Dalej');
  await order('Inne urządzenie');
  await expect(page.getByRole('img', { name: 'Kod aktywacyjny' })).toBeVisible();
  const download = page.waitForEvent('download');
  await press(page, 'Pobierz plik');
  // The name holds the number with its country code: 600 100 102 becomes 48600100102.
  expect((await download).suggestedFilename()).toBe('esim48600100102.pdf');
  await press(page, 'Zamknij');

  await page.getByRole('tab', { name: 'Profil' }).click();
  await press(page, 'Wymień kartę na eSIM');
  // The number is the same, but after the first exchange its entry tells of an eSIM. That is also
  // why a notice about the recent exchange comes first.
  await page.getByRole('radio', { name: /600 100 102\b.*nr eSIM/ }).click();
  await press(page, 'Dalej');
  await press(page, 'Dalej');
  await title(page, 'Ostatnio wymieniłeś kartę na eSIM');
  await press(page, 'Rozpocznij nową wymianę');
  await order('To urządzenie');
  await press(page, /^Skopiuj Kod/);
  await expect(page.getByText('Skopiowane do schowka')).toBeVisible();
  await press(page, 'Jak włączyć eSIM');
  await press(page, 'Nie pobieraj');
  await title(page, 'Jak zainstalować ręcznie profil eSIM?');
  await page.getByRole('button', { name: 'Zamknij' }).last().click();
  await expect(page.getByText('Skopiowane do schowka')).toBeHidden();
  await press(page, 'Wstecz');
  await press(page, 'Jak włączyć eSIM');
  await press(page, 'Nie pobieraj');
  await press(page, 'Zamknij');
  await press(page, 'Nie pobieraj i wyjdź');
  await expect(page.getByRole('tab', { name: 'Start' })).toHaveAttribute('aria-selected', 'true');
});

test('who has ordered a new card is led to it, however long it takes', async ({ page, operator }) => {
  test.slow();
  await signIn(page);
  await openExchange(page);
  await page.getByRole('radio', { name: /600 100 102/ }).click();
  await press(page, 'Dalej');
  await title(page, 'Wymień kartę na eSIM');
  await press(page, 'Dalej');
  await proveExchange(page, 'Inne urządzenie');

  const back = () => page.evaluate(() => window.simulatedDevice!.pressBack!());
  // dispatchEvent gives false if a listener has cancelled the event, which is how a page asks
  // before it closes. The negation makes that true.
  const asksBeforeClosing = () =>
    page.evaluate(() => !window.dispatchEvent(new Event('beforeunload', { cancelable: true })));
  await operator.pace(600_000);
  await press(page, 'Dalej');
  await title(page, 'Trwa generowanie karty eSIM');
  // Going back is no way out while the card is being made: the screen stays, and the problem is
  // told there later.
  await back();
  // Seven rounds move the clock by 21 seconds. The short real pause lets the page deal with
  // answers and set its next timer, which one long jump would not reach.
  for (let answers = 0; answers < 7; answers++) {
    await page.clock.fastForward(3000);
    await page.waitForTimeout(300);
  }
  await title(page, /^Przepraszamy, pojawił się problem/);
  await operator.pace(0);
  await press(page, 'Spróbuj ponownie');

  await title(page, /^Ostatni krok/);
  expect(await asksBeforeClosing()).toBe(true);
  await back();
  await title(page, 'Na pewno nie chcesz pobrać pliku PDF?');
  await page.getByRole('button', { name: 'Pobierz', exact: true }).click();
  await page.getByRole('button', { name: 'Pobierz ponownie' }).waitFor();
  // Once the file is downloaded nothing can be lost, so neither closing nor going back is held up
  // any more.
  expect(await asksBeforeClosing()).toBe(false);
  await back();
  await expect(page.getByRole('tab', { name: 'Start' })).toHaveAttribute('aria-selected', 'true');
});
