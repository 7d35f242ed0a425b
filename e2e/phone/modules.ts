import type { Intent } from './intent';
import type { Box, View } from './view';
import { usualWindow, type Window } from './window';

export interface Phone {
  operator: string;
  world: string;
  /** What opened the app's window. */
  intent?: Intent;
  /** What Android kept of a window when it ended the process. */
  savedState?: object;
  /** Whatever the app hands to the system. */
  opened?: string[];
  /** The titles of what the system tells, as long as the app is in front. */
  alerts?: string[];
  /** The customer presses the last button of each. */
  agrees?: boolean;
  isAway?: boolean;
  /** Whether an app on the phone shows documents. */
  hasViewer?: boolean;
  /** Both stay when the app is closed. */
  disk: Map<string, string>;
  secrets: Map<string, string>;
  brand?: string;
  /** What a build with Huawei's kits has besides. */
  kits?: Record<string, Module>;
  window?: Window;
  /** Tells where the views lie. Without it, each fills the window. */
  layOut?: (views: View[]) => Box[];
}

type Module = Record<string, unknown>;
type Answer = (value: unknown) => void;

const nothing = () => undefined;

/** What web pages keep on the phone's disk. */
export const PAGES = 'cookies';

/** What React Native and its libraries ask of the phone. Whatever is not named here answers with nothing. */
export function createModules(phone: Phone, others: Record<string, Module>) {
  const { disk, kits, window = usualWindow } = phone;
  const { width, height, fontScale } = window;
  const size = { width: width * 3, height: height * 3, scale: 3, fontScale, densityDpi: 480 };
  const known: Record<string, Module | null> = {
    // Absent on a phone, too.
    EXDevLauncher: null,
    HMSMapViewModule: null,
    PlatformLocalStorage: null,
    RNC_AsyncSQLiteDBStorage: null,

    AppState: { initialAppState: 'active' },
    DeviceInfo: { Dimensions: { windowPhysicalPixels: size, screenPhysicalPixels: size } },
    DialogManagerAndroid: {
      buttonClicked: 'clicked',
      buttonPositive: -1,
      showAlert(
        { title }: { title: string },
        _fail: Answer,
        answer: (event: string, button: number) => void,
      ) {
        if (phone.isAway) return;
        phone.alerts?.push(title);
        if (phone.agrees) answer('clicked', -1);
      },
    },
    IntentAndroid: {
      getInitialURL: () => Promise.resolve(phone.intent?.data ?? null),
      openURL: (address: string) => Promise.resolve(void phone.opened?.push(address)),
    },
    NativeAnimatedModule: {
      startAnimatingNode: (_id: number, _node: number, { toValue }: Module, end?: Answer) =>
        setTimeout(() => end?.({ finished: true, value: toValue })),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    PlatformConstants: { reactNativeVersion: { major: 0, minor: 85, patch: 3 }, Version: 34 },
    RNCAsyncStorage: {
      multiGet: (names: string[], answer: (error: null, pairs: unknown) => void) =>
        answer(
          null,
          names.map((name) => [name, disk.get(name) ?? null]),
        ),
      multiSet(pairs: [string, string][], answer: Answer) {
        pairs.forEach(([name, value]) => disk.set(name, value));
        answer(null);
      },
    },
    // Asked for one kind of connection, it tells of the internet over that kind alone.
    RNCNetInfo: {
      getCurrentState: (kind = 'wifi') =>
        Promise.resolve({ type: kind, isConnected: true, isInternetReachable: kind === 'wifi', details: {} }),
    },
    RNFBAppModule: {
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      FIREBASE_RAW_JSON: '{}',
    },
    RNFBUtilsModule: { androidPlayServices: { isAvailable: false } },
    RNCWebViewModule: { clearAllData: () => Promise.resolve(void disk.delete(PAGES)) },
    SourceCode: { scriptURL: 'file:///app' },
    ...others,
    ...kits,
  };

  const made = new Map<string, object | null>();
  return (name: string) => {
    const module = name in known ? known[name] : {};
    const found = made.get(name) ?? (module && standIn({ ...module, getConstants: () => module }));
    made.set(name, found ?? null);
    return found ?? null;
  };
}

/** Has whatever is asked for. */
export const standIn = (module: Module, otherwise: (name: string) => unknown = () => nothing) =>
  new Proxy(module, {
    get: (target, name) =>
      name in target || typeof name === 'symbol' || name === 'then'
        ? (Reflect.get(target, name) as unknown)
        : otherwise(name),
  });
