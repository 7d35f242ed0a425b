/*
 * Signs customers in while recording what the page gives out, then searches that record for the
 * secrets that were typed, granted or sent. watch has to be called before the app opens, since its
 * listeners miss whatever came earlier. At the end, readable joins the log and the addresses with
 * a fresh look at the storage, the databases and the visible text into one string.
 */
import { expect, open, test } from './journey';

type Page = Parameters<typeof open>[0];

/** All that lies in the browser's databases, bytes as letters. Keys that scripts cannot export stay out. */
const readDatabases = (page: Page) =>
  page.evaluate(async () => {
    // IndexedDB answers through events; this turns one request into a promise. It is defined in
    // here because evaluate sends the function to the browser, where helpers of the test file do
    // not exist.
    const result = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(new Error('A database cannot be read'));
      });
    // A replacer for JSON.stringify, which would write an ArrayBuffer as {} and a Uint8Array as a
    // list of numbers. As characters, the bytes 57 and 55 become "97", so a search for plain text
    // can find them.
    const asText = (_name: string, value: unknown) => {
      const bytes = value instanceof ArrayBuffer ? new Uint8Array(value) : value;
      return bytes instanceof Uint8Array ? String.fromCharCode(...bytes) : value;
    };
    const found: string[] = [];
    for (const { name } of await indexedDB.databases()) {
      const database = await result(indexedDB.open(name!));
      for (const store of database.objectStoreNames) {
        const records = database.transaction(store).objectStore(store);
        // The store's name gets a line of its own, which is what the test's pattern ^secrets$
        // looks for.
        found.push(store, JSON.stringify(await result(records.getAll()), asText));
      }
      // A connection left open would block a later upgrade or deletion of the database.
      database.close();
    }
    return found.join('\n');
  });

/** Whatever the page has written where others can read it. */
function watch(page: Page) {
  const log: Promise<string>[] = [];
  const addresses: string[] = [];
  const tokens: Promise<string[]>[] = [];
  page.on('console', (message) => {
    // The text of a message may shorten objects, so the arguments are read as data too. One that
    // cannot be read counts as empty instead of failing the whole log.
    const written = message.args().map((part) => part.jsonValue().catch(() => ''));
    log.push(Promise.all(written).then((parts) => message.text() + JSON.stringify(parts)));
  });
  page.on('framenavigated', (frame) => addresses.push(frame.url()));
  page.on('request', (request) => {
    // Addresses end up in the operator's log, events in its statistics.
    addresses.push(request.url());
    if (request.url().endsWith('/event')) addresses.push(request.postData() ?? '');
  });
  page.on('response', (response) => {
    // Refused requests are passed over, so the list holds only tokens that were granted.
    if (!response.url().endsWith('/oauth/v1/token') || !response.ok()) return;
    const granted = response.json() as Promise<{ access_token: string; refresh_token: string }>;
    tokens.push(granted.then(({ access_token, refresh_token }) => [access_token, refresh_token]));
  });
  return {
    tokens: async () => (await Promise.all(tokens)).flat(),
    readable: async () => {
      const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
      const databases = await readDatabases(page);
      const drawn = await page.locator('body').innerText();
      return [...(await Promise.all(log)), ...addresses, page.url(), stored, databases, drawn].join('\n');
    },
  };
}

async function pressPin(page: Page, pin: string) {
  for (const digit of pin) await page.getByRole('button', { name: `Cyfra ${digit}` }).click();
}

test('passwords, tokens and the PIN are readable nowhere', async ({ page }) => {
  const trace = watch(page);
  await open(page);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByRole('button', { name: 'Tak' }).click();
  await page.getByLabel('Adres e-mail').fill('ewa@example.com');
  await page.getByLabel('Hasło').fill('niewlasciwe-haslo');
  await page.getByLabel('Hasło').press('Enter');
  await page.getByRole('button', { name: 'Rozumiem' }).click();
  await page.getByLabel('Hasło').fill('haslo-ewy');
  await page.getByLabel('Hasło').press('Enter');

  await page.getByRole('button', { name: 'Ustaw kod PIN' }).click();
  await pressPin(page, '97531');
  await expect(page.getByText('Wpisz kod PIN ponownie')).toBeVisible();
  await pressPin(page, '97531');
  await expect(page.getByText('Możesz logować się kodem PIN')).toBeVisible();

  const tokens = await trace.tokens();
  // Without a token the loop below would check the typed secrets alone and still pass.
  expect(tokens.length).toBeGreaterThan(0);
  const readable = await trace.readable();
  // These two checks show that the record is filled; in an empty one no secret would be found
  // either.
  expect(readable, 'the log has been read').toContain('password=***');
  expect(readable, 'the databases have been read').toMatch(/^secrets$/m);
  for (const secret of ['niewlasciwe-haslo', 'haslo-ewy', '97531', ...tokens]) {
    expect(readable.includes(secret), `${secret} is readable`).toBe(false);
  }
});

test('a code from a text message is readable nowhere', async ({ page, operator }) => {
  const trace = watch(page);
  await open(page);
  await page.getByRole('radio', { name: 'Jako firma' }).click();
  await page.getByRole('button', { name: 'Dalej' }).click();
  await page.getByLabel('Numer telefonu').fill('600800101');
  await page.getByLabel('Zorvo Kod 5').fill('4321');
  await page.getByLabel('Zorvo Kod 5').press('Enter');
  await expect(page.getByRole('heading', { name: '6-cyfrowy kod' })).toBeVisible();
  const [{ code }] = (await operator.codes()) as [{ code: string }];
  await page.evaluate((text) => window.simulatedDevice?.receiveSms?.(text), `Twój kod: ${code}`);
  // No digit is typed: the app takes the code out of the message, and the screen closes by itself.
  await expect(page.getByRole('heading', { name: '6-cyfrowy kod' })).toBeHidden();
  // The word boundaries keep a code such as 123456 from being found inside a longer number such as
  // 1712345678.
  expect(await trace.readable()).not.toMatch(new RegExp(`\\b${code}\\b`));
});
