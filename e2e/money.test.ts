/*
 * Sends one customer's money through a package, a top-up and two payments, and compares the
 * balance on the home screen with what each step should have left. `openNumber` goes home first,
 * so `topUpAnother` and `pay` start from there, while `orderPackage` needs the tabs in view. The
 * steps form one chain: each sum includes those before it, so none can be moved or dropped without
 * changing the later ones.
 */
import type { Page } from '@playwright/test';

import { atEachPace, expect, goHome, signIn, test, typeAnew } from './journey';

test.setTimeout(240_000);
test.use({ actionTimeout: 30_000 });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const press = (page: Page, name: string | RegExp) => button(page, name).click();

/** The number's own screens, from the home screen. */
async function openNumber(page: Page, tab: string) {
  await goHome(page);
  await button(page, /600 300 101/)
    .first()
    .click();
  await press(page, tab);
}

async function orderPackage(page: Page) {
  await page.getByRole('tab', { name: /^Usługi/ }).click();
  await press(page, 'Pakiety');
  await press(page, /Pakiet na weekend/);
  await press(page, 'Dalej');
  await page.getByRole('checkbox', { name: /Akceptuję regulamin usługi/ }).click();
  await press(page, 'Zamawiam i płacę');
  await press(page, 'Zamknij');
}

async function topUpAnother(page: Page, codes: () => Promise<{ code: string }[]>) {
  await openNumber(page, 'Usługi dodatkowe');
  await press(page, 'Doładowanie Zorvo na Kartę');
  await page.getByLabel(/^Numer telefonu/).fill('600200101');
  await page.getByRole('radio', { name: /20/ }).click();
  await page.getByRole('radio', { name: 'Jednorazowe' }).click();
  await press(page, 'Dalej');
  await page.getByRole('heading', { name: '4-cyfrowy kod' }).waitFor();
  // The code is read only once the heading asks for it, so the form has been sent by then. With an
  // empty list this line throws.
  await page.keyboard.type((await codes())[0]!.code);
  await press(page, 'Zamknij');
}

/**
 * `amount` is in whole złotys, without decimals: '10' is looked for as 'Zapłać 10,00 zł' on the
 * button inside the frame.
 */
async function pay(page: Page, amount: string) {
  await openNumber(page, 'Płatności');
  await press(page, /^(Zapłać|Wpłać)$/);
  await typeAnew(page, page.getByLabel(/Kwota w złotych/), amount);
  await press(page, 'Przejdź do płatności');
  await page.getByRole('heading', { name: 'Wybierz metodę płatności' }).waitFor();
  await press(page, 'Przejdź do płatności');
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: `Zapłać ${amount},00 zł` })
    .click();
  await press(page, 'Zamknij');
}

atEachPace(() => {
  test('money goes the same way on every screen', async ({ page, operator }) => {
    await signIn(page, 'ewa@example.com', 'haslo-ewy');

    await orderPackage(page);
    await goHome(page);
    await expect(page.getByText('-6,00 zł')).toBeVisible();

    // The top-up of 20 comes on top of the package: -6 - 20 = -26.
    await topUpAnother(page, operator.codes);
    await goHome(page);
    await expect(page.getByText('-26,00 zł')).toBeVisible();
    await page.getByRole('tab', { name: /^Płatności/ }).click();
    await expect(page.getByRole('checkbox', { name: /26,00 zł/ }).first()).toBeVisible();

    // Less than the debt, so some of it stays: -26 + 10 = -16.
    await pay(page, '10');
    await goHome(page);
    await expect(page.getByText('-16,00 zł')).toBeVisible();

    // More than the debt, so the rest becomes credit: -16 + 66 = +50, and nothing may be left
    // unpaid.
    await pay(page, '66');
    await openNumber(page, 'Płatności');
    await expect(page.getByText('+50,00 zł')).toBeVisible();
    await press(page, 'Rachunki i płatności');
    await expect(page.getByText('Nieopłacone')).toHaveCount(0);
    for (const amount of ['66,00 zł', '10,00 zł'])
      await expect(page.getByRole('main').getByText(amount)).toBeVisible();
  });
});
