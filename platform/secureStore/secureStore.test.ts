/*
 * Checks the browser's secret store against an imitated database, and without any. Each load gives
 * a store with fresh module state, so what survives from one load to the next must have come from
 * the rows they share. The sealed secrets are tried with each answer of the simulated biometrics.
 */
import type * as index from './index.web';

type Store = typeof index;

/** As much of a browser's database as the store uses; `full` lets it refuse to keep what was written. */
function fakeDatabase(rows: Map<string, unknown>, state: { full: boolean }) {
  const table = {
    get: (name: string) => ({ result: rows.get(name) }),
    put: (value: unknown, name: string) => ({ undo: state.full, result: rows.set(name, value) }),
    add: (value: unknown, name: string) => ({ undo: rows.has(name), result: rows.set(name, value) }),
    delete: (name: string) => ({ result: void rows.delete(name) }),
  };
  const transaction = () => {
    // Writes go straight into the rows, so this copy is what an aborted transaction puts back.
    const before = new Map(rows);
    const running = {
      error: null as Error | null,
      oncomplete: () => {},
      onabort: () => {},
      objectStore: () => table,
    };
    // The timer leaves the caller time to set its handlers on the returned object before one of
    // them is called. Whether the disk is full is looked up only then.
    setTimeout(() => {
      if (!state.full) return running.oncomplete();
      rows.clear();
      before.forEach((value, name) => rows.set(name, value));
      running.error = new Error('QuotaExceededError');
      running.onabort();
    });
    return running;
  };
  return {
    open: () => {
      const opening = { result: { transaction }, onsuccess: () => {} };
      setTimeout(() => opening.onsuccess());
      return opening;
    },
  };
}

/** A page that has just been loaded. */
function load(database?: unknown): Store {
  Object.assign(globalThis, { indexedDB: database });
  let store: Store | undefined;
  // An isolated registry runs the module anew, as a reload would; a plain require could return the
  // instance already loaded, with its memory.
  jest.isolateModules(() => (store = require('./index.web') as Store));
  return store!;
}

// Loading without an argument also takes the imitated database away from globalThis.
afterEach(() => load());

test('a secret comes back after a reload and lies readable nowhere', async () => {
  const rows = new Map<string, unknown>();
  const database = fakeDatabase(rows, { full: false });
  await load(database).writeSecret('APP_PIN', '4711');

  // The raw bytes are read as text, which would show the PIN had it been stored as it is.
  expect(new TextDecoder().decode((rows.get('APP_PIN') as { data: ArrayBuffer }).data)).not.toContain('4711');
  // A second load over the same rows: the secret can only come from what the database kept.
  const store = load(database);
  expect(await store.readSecret('APP_PIN')).toBe('4711');
  await store.deleteSecret('APP_PIN');
  expect(await store.readSecret('APP_PIN')).toBeNull();
});

test('a full disk refuses the write and keeps the secret from before', async () => {
  const state = { full: false };
  const store = load(fakeDatabase(new Map(), state));
  await store.writeSecret('APP_PIN', '4711');
  state.full = true;
  await expect(store.writeSecret('APP_PIN', '1234')).rejects.toThrow('QuotaExceeded');
  // While the disk is full every transaction here is aborted, reading ones included, so there has
  // to be room again before the old secret is asked for.
  state.full = false;
  expect(await store.readSecret('APP_PIN')).toBe('4711');
});

test('where a browser offers no key, secrets live until the page is left', async () => {
  const store = load();
  await store.writeSecret('APP_PIN', '4711');
  expect(await store.readSecret('APP_PIN')).toBe('4711');
  // Neither load has a database, so the first store's memory is all there was.
  expect(await load().readSecret('APP_PIN')).toBeNull();
});

test.each(['refuses', 'cancelled', 'none'] as const)(
  'biometrics "%s": a sealed secret stays shut',
  async (biometrics) => {
    const store = load();
    globalThis.simulatedDevice!.biometrics = 'accepts';
    await store.writeSealedSecret('CREDENTIALS', 'anna', '1', 'Potwierdź');
    globalThis.simulatedDevice!.biometrics = biometrics;
    await expect(store.readSealedSecret('CREDENTIALS', '1', 'Potwierdź')).rejects.toThrow('biometric');
    await expect(store.writeSealedSecret('CREDENTIALS', 'ewa', '1', 'Potwierdź')).rejects.toThrow(
      'biometric',
    );
    globalThis.simulatedDevice!.biometrics = 'accepts';
    // Still the first value: the refused write of 'ewa' has changed nothing.
    expect(await store.readSealedSecret('CREDENTIALS', '1', 'Potwierdź')).toBe('anna');
  },
);
