import { test as base, expect, type Locator, type Page } from '@playwright/test';

import type { DeviceState } from '../platform/simulatedDevice';

interface Answer {
  method: string;
  path: string;
  status: number;
  body?: unknown;
  delay?: number;
  times?: number;
}

interface Received {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: string;
}

interface Pace {
  /** How many milliseconds an order stays pending. */
  pending: number;
  /** Whether the operator's messages reach the app. */
  isTold: boolean;
}

interface Fixtures {
  orders: Pace;
  /** The phone or computer of this journey. */
  device: Partial<DeviceState>;
  /** What the app may write to the console as an error, where a journey makes something fail. */
  expectedError: RegExp | undefined;
  /** What the operator is to answer next, what it received, and the codes that it sent. */
  operator: {
    answer: (answer: Answer) => Promise<void>;
    /** From here on the operator gives its own answers again. */
    answerAll: () => Promise<void>;
    requests: () => Promise<Received[]>;
    codes: () => Promise<{ code: string }[]>;
    push: (message: object) => Promise<void>;
    /** Nobody is signed in any more, and the app has not heard of it. */
    endSessions: () => Promise<void>;
    /** How many milliseconds an order stays pending; those that are under way follow. Here none is, unless told. */
    pace: (pending: number) => Promise<void>;
  };
}

/** Each journey has an operator's world of its own, and fails on a console error that it did not expect. */
export const test = base.extend<Fixtures>({
  device: [{}, { option: true }],
  expectedError: [undefined, { option: true }],
  orders: [{ pending: 0, isTold: true }, { option: true }],
  page: async ({ page, context, baseURL, device, expectedError, orders }, use, info) => {
    await context.addCookies([{ name: 'world', value: `${info.testId}-${info.retry}`, url: baseURL }]);
    // A server that keeps running still has what the last run of this journey did.
    await context.request.post('/operator/reset');
    await context.request.post('/operator/pace', { data: { pending: orders.pending } });
    if (!orders.isTold) await page.route('**/operator/push-stream', (route) => route.abort());
    await page.addInitScript((state) => {
      window.simulatedDevice = state;
    }, device);
    const errors: string[] = [];
    page.on('console', (message) => {
      // Chromium writes a line of its own for every refused request.
      if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
        errors.push(message.text());
    });
    page.on('pageerror', (error) => errors.push(String(error)));
    await use(page);
    expect(errors.filter((text) => !expectedError?.test(text))).toEqual([]);
  },
  operator: async ({ context, page: _page }, use) => {
    const remove = async (path: string) => {
      expect((await context.request.delete(`/operator/${path}`)).ok()).toBe(true);
    };
    const post = async (path: string, data: object) => {
      expect((await context.request.post(`/operator/${path}`, { data })).ok()).toBe(true);
    };
    await use({
      answer: (answer) => post('answers', answer),
      answerAll: () => remove('answers'),
      requests: async () => (await context.request.get('/operator/requests')).json(),
      codes: async () => (await context.request.get('/operator/codes')).json(),
      endSessions: () => remove('sessions'),
      push: (message) => post('push', { message }),
      pace: (pending) => post('pace', { pending }),
    });
  },
});
export { expect };

/** Orders come through at once, and as they usually do: after three seconds, with a message or without one. */
export function atEachPace(journeys: () => void) {
  const paces: Record<string, Pace> = {
    'at once': { pending: 0, isTold: true },
    'in three seconds': { pending: 3000, isTold: true },
    'in three seconds, untold': { pending: 3000, isTold: false },
  };
  for (const [name, orders] of Object.entries(paces)) {
    test.describe(name, () => {
      test.use({ orders });
      journeys();
    });
  }
}

/** The operator hears of these requests only when the returned function is called. */
export async function holdRequests(page: Page, address: Parameters<Page['route']>[0], method?: string) {
  let release!: () => void;
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route(address, async (route) => {
    if (!method || route.request().method() === method) await isReleased;
    await route.continue();
  });
  return release;
}

/** Opens the app and lets the start's few seconds pass at once. */
export async function open(page: Page, path = '/') {
  await page.clock.install();
  await page.goto(path);
  await page.locator('#root svg').first().waitFor();
  await page.clock.fastForward(4000);
  await page.clock.resume();
}

/** The customer turns to another app, or comes back. */
export const turn = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((visibility) => {
    Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** The customer taps a notification; the app needs a moment to come back. */
export async function tap(page: Page, deeplink: string) {
  await page.evaluate((link) => {
    const message = {
      messageId: crypto.randomUUID(),
      notification: { title: 'Tarvik' },
      data: { deeplink: link },
    };
    window.simulatedDevice!.receivePush!(message, 'tapped');
  }, deeplink);
  await page.clock.fastForward(2_000);
}

/** Through the steps after a first sign-in: no PIN now, no notifications. */
export async function declineOffers(page: Page) {
  for (const title of ['Kod PIN', 'Powiadomienia']) {
    await page.getByRole('heading', { name: title, exact: true }).waitFor();
    await page.getByRole('button', { name: 'Nie teraz' }).click();
  }
}

/** In the form of an account. */
export async function enter(page: Page, login: string, password: string) {
  await page.getByLabel('Adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
  await page.getByRole('button', { name: 'Zaloguj się', exact: true }).click();
}

/** From a cold start to the first step after the sign-in, the way a new customer comes. */
export async function signInUpToOffers(page: Page, login: string, password: string) {
  await open(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: /^Tak/ }).click();
  await enter(page, login, password);
}

/** From a cold start to the home screen. */
export async function signIn(page: Page, login = 'anna@example.com', password = 'haslo-anny') {
  await signInUpToOffers(page, login, password);
  await declineOffers(page);
}

/** In place of what stands in the field. It is marked a moment later than a machine can type. */
export async function typeAnew(page: Page, field: Locator, text: string) {
  await field.click();
  const isMarked = ({ selectionStart, selectionEnd }: HTMLInputElement) => selectionStart !== selectionEnd;
  await expect.poll(() => field.evaluate(isMarked)).toBe(true);
  await page.keyboard.type(text);
}

/** Back through whatever covers the home screen. */
export async function goHome(page: Page) {
  const home = page.getByRole('tab', { name: /^Start/ });
  await expect(async () => {
    if (!(await home.isVisible())) await page.getByRole('button', { name: 'Wstecz' }).click();
    await expect(home).toBeVisible({ timeout: 2000 });
  }).toPass();
  await home.click();
}
