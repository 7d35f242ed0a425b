/*
 * Opens screens while the answers of the API are damaged, and checks that they still show
 * something and no words of the machine. Each way of damaging is a function that walks through a
 * parsed answer, and it is combined with each visit into a test of its own. A visit walks to a
 * screen with sound answers and hands the last step to `odd`, which switches the damage on, takes
 * the step, waits for the answers and switches it off again. The last tests go further, with
 * answers that cannot be drawn, where an error may be written but the page must not stay empty.
 */
import type { Locator, Page, Route } from '@playwright/test';

import { expect, open, signIn, test } from './journey';

type Fields = Record<string, unknown>;
type Damage = (value: unknown) => unknown;

/**
 * `typeof` also gives 'object' for null and for lists, so both are ruled out by hand. The
 * functions below rely on it before they go into the fields.
 */
const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const mapFields = (fields: Fields, change: Damage) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, change(value)]));

/** Without these a record cannot be told from others, or a list from another kind of answer. */
const isNeeded = (name: string, value: unknown) =>
  /^(id|msisdn|type|status|name|.*(Id|Code))$/.test(name) || Array.isArray(value);

/**
 * Does not go into lists, as they vanish whole: `{ a: [1], b: { c: [] } }` becomes `{ a: null, b:
 * { c: null } }`. An answer that is itself a list becomes null.
 */
const listsAreNull: Damage = (value) =>
  Array.isArray(value) ? null : isFields(value) ? mapFields(value, listsAreNull) : value;
/**
 * The null comes first, so that code which looks only at the first entry meets it too. `[1, [2]]`
 * becomes `[null, 1, [null, 2]]`, and an empty list becomes `[null]`.
 */
const listsHoldNull: Damage = (value) =>
  Array.isArray(value)
    ? [null, ...value.map(listsHoldNull)]
    : isFields(value)
      ? mapFields(value, listsHoldNull)
      : value;
/**
 * Fields are dropped before the rest is walked through, so an object under a name that is not
 * needed goes with all it holds. `{ id: 1, price: 5, tariffCode: 'L', items: [{ label: 'x' }] }`
 * becomes `{ id: 1, tariffCode: 'L', items: [{}] }`: the list stays, but its record is left bare.
 */
const onlyTheNeeded: Damage = (value) =>
  Array.isArray(value)
    ? value.map(onlyTheNeeded)
    : isFields(value)
      ? mapFields(
          Object.fromEntries(Object.entries(value).filter(([name, field]) => isNeeded(name, field))),
          onlyTheNeeded,
        )
      : value;

const damages = {
  'lists that are null': listsAreNull,
  'lists that hold null': listsHoldNull,
  'fields left out': onlyTheNeeded,
};

/** Words of the machine, and keys of texts that do not exist. */
const unfitForPeople = /\b(null|NaN|undefined|Invalid date|\[object Object\])\b|\b[A-Z]\w+View[.:]\w+/;

interface Visit {
  feature: string;
  /**
   * Left out, `signIn` gets no login and uses its own default.
   */
  login?: [login: string, password: string];
  /** Inside `odd` every answer is damaged; what leads there has sound ones. An answer is asked for once: look at once. */
  screens: (page: Page, odd: (opens: Locator | (() => Promise<void>)) => Promise<void>) => Promise<void>;
}

const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const press = (page: Page, name: string | RegExp) => button(page, name).click();

/**
 * Steps outside `odd` only lead to the place and must work as usual. Several calls of `odd` in one
 * visit follow each other on the same page, so each starts from the screen that the one before has
 * left, which may still show damaged data.
 */
const visits: Visit[] = [
  {
    feature: 'payments',
    screens: async (page, odd) => {
      await odd(tab(page, /Płatności/));
      await press(page, 'Na Kartę');
      await press(page, 'Abonament');
      await odd(button(page, /^600 100 101/));
      await odd(button(page, 'Rachunki i płatności'));
    },
  },
  {
    feature: 'instalments',
    screens: async (page, odd) => {
      await odd(button(page, /RAT\/2026\/0101/));
    },
  },
  {
    feature: 'top-ups',
    screens: async (page, odd) => {
      await press(page, /600 100 101/);
      await press(page, 'Usługi dodatkowe');
      await odd(button(page, 'Doładowanie Zorvo na Kartę'));
    },
  },
  {
    feature: 'payment cards',
    login: ['piotr@example.com', 'haslo-piotra'],
    screens: async (page, odd) => {
      await tab(page, /Profil/).click();
      await odd(button(page, 'Zarządzanie kartą'));
    },
  },
  {
    feature: 'products',
    login: ['ewa@example.com', 'haslo-ewy'],
    screens: async (page, odd) => {
      await odd(tab(page, /Usługi/));
    },
  },
  {
    feature: 'a kind of product',
    login: ['piotr@example.com', 'haslo-piotra'],
    screens: async (page, odd) => {
      await tab(page, /Usługi/).click();
      await odd(button(page, 'Internet'));
    },
  },
  {
    feature: 'a product',
    login: ['piotr@example.com', 'haslo-piotra'],
    screens: async (page, odd) => {
      await tab(page, /Usługi/).click();
      await odd(button(page, /Seriale/));
    },
  },
  {
    feature: 'an order',
    login: ['piotr@example.com', 'haslo-piotra'],
    screens: async (page, odd) => {
      await tab(page, /Usługi/).click();
      await press(page, /Seriale/);
      await odd(button(page, 'Dalej'));
    },
  },
  {
    feature: 'limits',
    login: ['ewa@example.com', 'haslo-ewy'],
    screens: async (page, odd) => {
      await tab(page, /Usługi/).click();
      await odd(button(page, 'Usługi dodatkowe'));
      await odd(button(page, 'Premium Rate'));
      await odd(button(page, 'Zmień limit'));
    },
  },
  {
    feature: 'the limit of a store',
    login: ['ewa@example.com', 'haslo-ewy'],
    screens: async (page, odd) => {
      await tab(page, /Usługi/).click();
      await press(page, 'Usługi dodatkowe');
      await odd(button(page, 'Google Play'));
    },
  },
  {
    feature: 'tariffs',
    login: ['piotr@example.com', 'haslo-piotra'],
    screens: async (page, odd) => {
      await tab(page, /Profil/).click();
      await odd(button(page, 'Plan taryfowy'));
      await odd(button(page, 'Pokaż wszystkie plany'));
    },
  },
  {
    feature: 'an offer',
    login: ['ewa@example.com', 'haslo-ewy'],
    screens: async (page, odd) => {
      await tab(page, /Pomoc/).click();
      await odd(button(page, /^Oferta Zorvo/));
      await odd(button(page, 'Nowa umowa'));
    },
  },
  {
    feature: 'the exchange for an eSIM',
    screens: async (page, odd) => {
      await odd(tab(page, /Profil/));
      await odd(button(page, 'Wymień kartę na eSIM'));
    },
  },
  {
    feature: 'dashboard',
    screens: async (page, odd) => {
      await odd(button(page, /600 100 101/));
      await odd(button(page, 'Płatności'));
      await page.getByRole('button', { name: 'Wstecz' }).last().click();
      await press(page, /600 100 103/);
      await odd(button(page, 'Płatności'));
    },
  },
  {
    feature: 'history',
    screens: async (page, odd) => {
      await press(page, /600 100 103/);
      await press(page, 'Płatności');
      await odd(button(page, 'Historia płatności'));
      await odd(button(page, 'Wykorzystanie'));
      await odd(button(page, /^Połączenia/));
    },
  },
  {
    feature: 'refills',
    screens: async (page, odd) => {
      await press(page, /600 100 103/);
      await press(page, 'Płatności');
      await press(page, 'Historia płatności');
      await odd(button(page, 'Historia doładowań'));
    },
  },
  {
    feature: 'care',
    screens: async (page, odd) => {
      await odd(tab(page, /Pomoc/));
      await odd(button(page, 'Punkty obsługi'));
      await press(page, 'Szukaj tutaj');
      await press(page, 'Pokaż listę');
      await page.evaluate(() => window.simulatedDevice!.pressBack!());
      await press(page, 'Wstecz');
      await odd(button(page, /Skrzynka kontaktowa/));
    },
  },
  {
    feature: 'pay-TV',
    screens: async (page, odd) => {
      await tab(page, /Profil/).click();
      await press(page, 'Ustawienia');
      await odd(button(page, /^Zarządzaj wyświetlaniem/));
    },
  },
  {
    feature: 'sign-in',
    screens: async (page, odd) => {
      await open(page);
      // A function instead of a button, because the sign-in takes more than one click. It has to
      // wait for the outcome itself: `odd` ends the damage soon after it returns, and answers that
      // come later would be sound. Damaged accounts may look like none at all, so either outcome
      // will do.
      await odd(async () => {
        await page.getByLabel('Hasło').fill('haslo-anny');
        await page.getByLabel('Hasło').press('Enter');
        // A customer without accounts adds the first number.
        const firstNumber = page.getByRole('heading', { name: /^Wybierz usługę/ });
        await page
          .getByRole('tab', { name: /Profil/ })
          .or(firstNumber)
          .waitFor();
      });
    },
  },
  {
    feature: 'security',
    screens: async (page, odd) => {
      await tab(page, /Profil/).click();
      await odd(button(page, 'Bezpieczeństwo'));
      await odd(button(page, 'Zaufane urządzenia'));
    },
  },
  {
    feature: 'profile',
    login: ['ewa@example.com', 'haslo-ewy'],
    screens: async (page, odd) => {
      const back = () => page.getByRole('button', { name: 'Wstecz' }).last().click();
      await tab(page, /^Profil/).click();
      // Each entry is opened from the same menu, so the way back has to be taken before the next
      // one.
      for (const entry of ['Zarządzanie zgodami', 'Dokumenty i umowy', 'Zarządzanie numerami', 'Rabaty']) {
        await odd(button(page, entry));
        await back();
      }
      await press(page, 'Dane osobowe');
      for (const entry of ['Adres e-mail', 'Adres domowy']) {
        await odd(button(page, entry));
        await back();
      }
    },
  },
];

for (const [damage, change] of Object.entries(damages)) {
  for (const { feature, login = [], screens } of visits) {
    test(`${feature}: the screens stand with ${damage}`, async ({ page }) => {
      // Both are shared between `pass` and the callback below: `isOdd` decides the fate of a
      // request as it comes in, and `underWay` counts the damaged answers not yet handed over.
      let isOdd = false;
      let underWay = 0;
      const pass = async (route: Route) => {
        if (!isOdd) return route.continue();
        underWay++;
        const response = await route.fetch();
        const text = await response.text();
        // An empty body is passed on as it is, since `JSON.parse` would throw on it. Status and
        // headers stay those of the real response.
        await route.fulfill({ response, body: text && JSON.stringify(change(JSON.parse(text))) });
        underWay--;
      };
      await signIn(page, ...login);
      // Set up only after the sign-in, which is therefore untouched. Files of the app itself do
      // not start with `/api/` and pass freely.
      await page.route(({ pathname }) => pathname.startsWith('/api/'), pass);

      await screens(page, async (opens) => {
        const isButton = typeof opens !== 'function';
        // What the screen below still asks for, perhaps the button itself, is sound.
        if (isButton) await opens.click({ trial: true });
        isOdd = true;
        await (isButton ? opens.click() : opens());
        // The count may still be zero right after the click, or between an answer and the request
        // that follows from it. The pause gives such requests time to start, and only then does a
        // count of zero mean that the screen has its answers.
        await page.waitForTimeout(300);
        await expect.poll(() => underWay).toBe(0);
        isOdd = false;
        // A screen that threw has written an error to the console, on which every journey fails.
        const shown = page.getByRole('main').filter({ visible: true }).last();
        await expect(shown).not.toBeEmpty();
        // Searches the text of the whole app, not only of the screen on top. An amount that was
        // left out and drawn as 'NaN zł' is caught here.
        expect(await page.locator('#root').innerText()).not.toMatch(unfitForPeople);
      });
    });
  }
}

/** What no screen can be ready for. */
const swapped: Damage = (value) =>
  Array.isArray(value)
    ? value.map(swapped)
    : isFields(value)
      ? mapFields(value, swapped)
      : typeof value === 'string'
        ? 7
        : typeof value === 'number'
          ? 'siedem'
          : value;

test.describe('what cannot be drawn', () => {
  // The screens here are meant to fail, so any error is let through; otherwise the first one would
  // fail the test.
  test.use({ expectedError: /./ });

  test('gives way to the load error; the menu stays, and the retry asks anew', async ({ page }) => {
    await signIn(page, 'ewa@example.com', 'haslo-ewy');
    const products = /\/api\/v1\/subscription\/\d+\/products/;
    // A text where a list belongs: the answer is valid JSON with status 200, so the request itself
    // succeeds and the trouble starts only with its content.
    await page.route(products, (route) => route.fulfill({ json: { products: 'Pakiet' } }));
    await tab(page, /Usługi/).click();
    const failure = page.getByRole('heading', { name: /^Przepraszamy, nie udało się pobrać/ });
    await failure.waitFor();
    // Must happen before the retry, which would get the same unfit answer again.
    await page.unroute(products);
    await press(page, 'Spróbuj ponownie');
    await expect(page.getByRole('button', { name: 'Pakiety' })).toBeVisible();
    await expect(failure).toBeHidden();
  });

  test('never empties the page, though every number is a text and every text a number', async ({ page }) => {
    await signIn(page);
    await page.route(
      ({ pathname }) => pathname.startsWith('/api/'),
      async (route) => {
        const response = await route.fetch();
        const text = await response.text();
        // `{ id: 12, name: 'Pakiet', active: true }` becomes `{ id: 'siedem', name: 7, active:
        // true }`. The names of fields, the lists and their lengths stay, so the screens find all
        // they look for, but of the wrong kind.
        await route.fulfill({ response, body: text && JSON.stringify(swapped(JSON.parse(text))) });
      },
    );
    for (const area of [/Płatności/, /Usługi/, /Profil/, /Pomoc/, /Start/]) {
      await tab(page, area).click();
      // Asks only for some content: the load error is as good as a screen here, and odd words are
      // not looked for.
      await expect(page.getByRole('main').filter({ visible: true }).last()).not.toBeEmpty();
    }
  });
});
