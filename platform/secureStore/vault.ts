/**
 * A browser has no secure store: values lie encrypted in IndexedDB, beside a key that scripts can use but not read.
 * Where the browser offers no such key (no secure context, private mode), they live in memory until the page is left.
 */
const memory = new Map<string, string>();
const TABLE = 'secrets';
const KEY = '__key';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

let opened: Promise<IDBDatabase> | undefined;

const open = () =>
  (opened ??= new Promise<IDBDatabase>((resolve, reject) => {
    const opening = indexedDB.open('tarvik', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE);
    opening.onsuccess = () => {
      opening.result.onclose = () => (opened = undefined);
      resolve(opening.result);
    };
    opening.onerror = () => {
      opened = undefined;
      reject(opening.error ?? new Error('The secure store does not open'));
    };
  }));

/** Ends when the change is on the disk: a full one refuses only then. */
async function run<T>(mode: IDBTransactionMode, work: (table: IDBObjectStore) => IDBRequest<T>) {
  const transaction = (await open()).transaction(TABLE, mode);
  const request = work(transaction.objectStore(TABLE));
  return new Promise<T>((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error ?? new Error('The secure store refused'));
  });
}

let made: Promise<CryptoKey | null> | undefined;

async function findKey() {
  try {
    const kept = await run('readonly', (table) => table.get(KEY) as IDBRequest<CryptoKey | undefined>);
    if (kept) return kept;
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    // Two windows may get here at once: the first key stays, and both use it.
    await run('readwrite', (table) => table.add(key, KEY)).catch(() => undefined);
    return await run('readonly', (table) => table.get(KEY) as IDBRequest<CryptoKey>);
  } catch {
    return null;
  }
}
const getKey = () => (made ??= findKey());

export async function write(name: string, value: string) {
  const key = await getKey();
  if (!key) return void memory.set(name, value);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));
  await run('readwrite', (table) => table.put({ iv, data } satisfies Sealed, name));
}

export async function read(name: string) {
  const key = await getKey();
  if (!key) return memory.get(name) ?? null;
  const sealed = await run('readonly', (table) => table.get(name) as IDBRequest<Sealed | undefined>);
  if (!sealed) return null;
  return new TextDecoder().decode(
    await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data),
  );
}

export async function remove(name: string) {
  memory.delete(name);
  if (await getKey()) await run('readwrite', (table) => table.delete(name));
}
