/*
 * Plays the native side of Expo's libraries in Node, so that their JavaScript runs without a
 * device. createExpo builds the modules from one phone: files, secrets and launched apps go to the
 * objects that the test holds, and requests leave through Node's fetch with a cookie that names
 * the phone's world. Modules get the methods that need a real answer, and standIn covers the rest.
 */
import { randomBytes, randomUUID } from 'node:crypto';

import { createFiles } from './files';
import { createLauncher } from './launcher';
import { standIn, type Phone } from './modules';

type Listener = (...details: unknown[]) => void;

class EventEmitter {
  readonly #listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    // A set keeps a listener once, however often it is added, and a single remove then takes it
    // away.
    const listeners = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }
}

class SharedObject extends EventEmitter {}

class NativeResponse extends SharedObject {
  /**
   * An empty answer with status 200 until start puts the real one in its place. The getters read
   * it anew each time, so a response object handed out earlier shows the real status later.
   */
  answer = new Response();
  get status() {
    return this.answer.status;
  }
  get url() {
    return this.answer.url;
  }
  get _rawHeaders() {
    return [...this.answer.headers];
  }
  text() {
    return this.answer.text();
  }
  arrayBuffer() {
    return this.answer.arrayBuffer();
  }
}

/** Requests go to the operator's world of this phone, whatever address the app was built with. */
const requestsTo = (operator: string, world: string) =>
  class extends SharedObject {
    constructor(readonly response: NativeResponse) {
      super();
    }
    cancel() {}
    async start(url: string, { method, headers }: RequestInit, body: BodyInit | null) {
      // Added after the headers of the app, which arrive as a list of pairs. The cookie is what
      // ties a request to the world of this phone.
      const cookie: [string, string] = ['cookie', `world=${world}`];
      this.response.answer = await fetch(new URL(url, operator), {
        method,
        headers: [...(headers as [string, string][]), cookie],
        body,
      });
    }
  };

/** What Expo's libraries ask of the phone. */
export function createExpo(phone: Phone) {
  const { operator, world, disk, secrets, brand = 'Nivo' } = phone;
  const FileEntry = createFiles(disk);
  const known: Record<string, Record<string, unknown> | undefined> = {
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    ExpoAsset: { downloadAsync: (address: string) => Promise.resolve(address) },
    ExpoClipboard: {},
    ExpoContacts: {},
    ExpoContactsNext: {
      getPermissionsAsync: () => Promise.resolve({ status: 'granted' }),
      Contact: class extends SharedObject {
        /** In the order in which they were saved, unless another one is asked for. */
        static getAllDetails(_fields: string[], { sortOrder = 'userDefault' } = {}) {
          // Saved against the alphabet on purpose of the sorting: by default Zosia comes first,
          // and with givenName it is Basia.
          const names = ['Zosia', 'Basia'];
          if (sortOrder === 'givenName') names.sort();
          return Promise.resolve(
            names.map((fullName) => ({ fullName, phones: [{ number: '+48 600 100 102' }] })),
          );
        }
      },
    },
    ExpoCrypto: {
      // Fills the caller's array in place and returns nothing.
      getRandomValues: (bytes: Uint8Array) => void bytes.set(randomBytes(bytes.length)),
      randomUUID,
    },
    ExpoCryptoAES: {},
    ExpoDevice: {
      brand,
      modelName: 'Nivo 5',
      osName: 'Android',
      platformApiLevel: 34,
      deviceType: 1,
    },
    ExpoFetchModule: { NativeResponse, NativeRequest: requestsTo(operator, world) },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: () => Promise.resolve() },
    ExpoFontUtils: {},
    ExpoIntentLauncher: createLauncher(phone),
    ExpoLocalAuthentication: {
      // With no sensor for fingerprints or faces, the app can offer only the PIN.
      hasHardwareAsync: () => Promise.resolve(false),
      supportedAuthenticationTypesAsync: () => Promise.resolve([]),
    },
    ExpoLocation: { requestForegroundPermissionsAsync: () => Promise.resolve({ status: 'granted' }) },
    ExpoLocalization: { getLocales: () => [{ languageCode: 'en' }] },
    ExpoScreenOrientation: {},
    ExpoSecureStore: {
      getValueWithKeyAsync: (name: string) => Promise.resolve(secrets.get(name) ?? null),
      // The value comes before the name here, the other way round than in a map.
      setValueWithKeyAsync: (value: string, name: string) => Promise.resolve(void secrets.set(name, value)),
      deleteValueWithKeyAsync: (name: string) => Promise.resolve(void secrets.delete(name)),
    },
    ExpoSplashScreen: { preventAutoHideAsync: () => Promise.resolve(true) },
    ExponentConstants: { manifest: {} },
    FileSystem: {
      FileSystemFile: FileEntry,
      FileSystemDirectory: FileEntry,
      documentDirectory: 'file:///documents',
    },
  };
  // A name that a module lacks is answered by its first letter. A capital stands for a class,
  // which must be there to be extended or constructed, and anything else becomes a function that
  // resolves to undefined.
  const modules = Object.fromEntries(
    Object.entries(known).map(([name, module]) => [
      name,
      standIn(Object.assign(new EventEmitter(), module), (asked) =>
        /^[A-Z]/.test(asked) ? SharedObject : () => Promise.resolve(),
      ),
    ]),
  );
  return { EventEmitter, SharedObject, SharedRef: SharedObject, NativeModule: EventEmitter, modules };
}
