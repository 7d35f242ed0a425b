import type { Position } from './location/types';
import type { RemoteMessage } from './push/types';

/** How a push message reaches the app: while it is open, while it is not, or by a tap on the notification. */
export type PushArrival = 'foreground' | 'background' | 'tapped';

/** What a page may set before the app loads, and change while it runs. */
export interface DeviceState {
  kind: 'phone' | 'tablet' | 'desktop';
  /** The mobile network's name; null on a device that does not tell. */
  carrier: string | null;
  connection: 'wifi' | 'cellular' | 'none';
  screenReader: boolean;
  fontScale: number;
  pushPermission: 'granted' | 'denied';
  biometrics: 'none' | 'accepts' | 'refuses' | 'cancelled';
  /** A list means that the app may read the phone book. */
  contacts: { name: string; phoneNumbers: string[] }[] | undefined;
  /** A position means that the app may ask for it. */
  location: Position | undefined;
  /** Whether the device has Huawei's services in place of Google's. */
  huaweiServices: boolean;
  /** The version that the app store offers; none when it does not tell. */
  storeVersion: string | undefined;
  /** The push message whose notification started the app. */
  startedBy: RemoteMessage | null;
  /** Addresses, calls, mails and files handed to the system, oldest first. */
  opened: string[];
}

export interface DeviceEvents {
  push: { message: RemoteMessage; arrival: PushArrival };
  sms: string;
  link: string;
  back: undefined;
}

/** What a person does to the device from outside the app. */
export interface DeviceActions {
  receivePush: (message: RemoteMessage, arrival?: PushArrival) => void;
  receiveSms: (text: string) => void;
  /** Follows a link to the app, such as "/tarvik/login?…", while it runs. */
  openLink: (path: string) => void;
  pressBack: () => void;
}

declare global {
  var simulatedDevice: Partial<DeviceState & DeviceActions> | undefined;
}

/** Whether this build carries the simulated device: a release does not, and asks the browser instead. */
export const isSimulated =
  process.env.EXPO_PUBLIC_SIMULATED_DEVICE === '1' || process.env.NODE_ENV === 'test';

/** Whether a journey or a test has the device in hand. Otherwise somebody looks at the app and expects things to open. */
export const isSteered =
  isSimulated && (process.env.NODE_ENV === 'test' || globalThis.simulatedDevice !== undefined);

const stateListeners = new Set<() => void>();
const eventListeners: { [Name in keyof DeviceEvents]: Set<(event: DeviceEvents[Name]) => void> } = {
  push: new Set(),
  sms: new Set(),
  link: new Set(),
  back: new Set(),
};

const userAgent = globalThis.navigator?.userAgent ?? '';

const defaults = (): DeviceState => ({
  kind: /Mobi/.test(userAgent) ? 'phone' : /Android|iPad/.test(userAgent) ? 'tablet' : 'desktop',
  carrier: 'Inny operator',
  connection: 'wifi',
  screenReader: false,
  fontScale: 1,
  pushPermission: 'denied',
  biometrics: 'none',
  contacts: undefined,
  location: undefined,
  huaweiServices: false,
  storeVersion: undefined,
  startedBy: null,
  opened: [],
});

function emit<Name extends keyof DeviceEvents>(name: Name, event: DeviceEvents[Name]) {
  eventListeners[name].forEach((listener) => listener(event));
}

function create(): DeviceState {
  if (!isSimulated) return defaults();
  const actions: DeviceActions = {
    receivePush: (message, arrival = 'foreground') => emit('push', { message, arrival }),
    receiveSms: (text) => emit('sms', text),
    openLink: (path) => emit('link', path),
    pressBack: () => emit('back', undefined),
  };
  const state = new Proxy<DeviceState & DeviceActions>(
    { ...defaults(), ...globalThis.simulatedDevice, ...actions },
    {
      set(target, field, value) {
        Reflect.set(target, field, value);
        stateListeners.forEach((listener) => listener());
        return true;
      },
    },
  );
  globalThis.simulatedDevice = state;
  return state;
}

/** The device that the browser build runs on. */
export const device = create();

export function onDeviceChange(listener: () => void) {
  stateListeners.add(listener);
  return () => void stateListeners.delete(listener);
}

export function onDeviceEvent<Name extends keyof DeviceEvents>(
  name: Name,
  listener: (event: DeviceEvents[Name]) => void,
) {
  eventListeners[name].add(listener);
  return () => void eventListeners[name].delete(listener);
}
