import { readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';

import { createExpo } from './expo';
import { oldViews } from './huaweiKits';
import { openWindow, type Intent, type PushMessage } from './intent';
import { createMessages } from './messages';
import { createModules, standIn, type Phone } from './modules';
import { createScreen } from './screen';
import type { View } from './view';
import { usualWindow } from './window';

const BUNDLE = 'dist-phone/_expo/static/js/android';
/** Timers run this much faster than on a phone, but for the patience with a slow answer: a machine may be busy. */
const HASTE = 5;
const LONG = 10_000;
const PATIENCE = 20_000;
const KEYBOARD = 300;

/** As a person reads it, without what keeps a line together. */
const textOf = ({ kind, properties, children }: View): string =>
  kind === 'RCTRawText'
    ? String(properties['text'])
        .replaceAll('\u00a0', ' ')
        .replace(/[\u2060\u200b\u00ad]/g, '')
    : ((properties['accessibilityLabel'] as string | undefined) ?? children.map(textOf).join(''));

const hasOwnStop = ({ properties, children }: View): boolean =>
  (properties['accessible'] === true && properties['onClick'] !== true) || children.some(hasOwnStop);

/** Runs the bundle of the Android app; the phone's own side is played by the modules beside this file. */
export function startApp(phone: Phone) {
  const { window = usualWindow, layOut } = phone;
  const messages = createMessages(phone);
  let passed = 0;
  const now = () => performance.now() + passed;
  const module = createModules(phone, {
    NativePerformanceCxx: { now },
    RNFBMessagingModule: messages.module,
  });
  const parts: Record<string, () => Record<string, (...details: unknown[]) => void>> = {};
  const tell = (event: string, details: unknown) =>
    parts['RCTDeviceEventEmitter']?.()['emit']?.(event, details);
  const onKeyboard = (isOpen: boolean) => {
    const height = isOpen ? KEYBOARD : 0;
    const name = isOpen ? 'keyboardDidShow' : 'keyboardDidHide';
    const place = { screenX: 0, screenY: window.height - height, width: window.width, height };
    tell(name, { endCoordinates: place });
    tell(`KeyboardController::${name}`, { height });
  };
  const screen = createScreen(onKeyboard, window, layOut);
  const errors: string[] = [];
  const timers = new Set<NodeJS.Timeout>();
  const alarms = new Map<NodeJS.Timeout, { due: number; work: () => void }>();
  const hurry =
    (set: typeof setInterval) =>
    (work: () => void, delay = 0) => {
      const timer = set(work, delay < LONG ? delay / HASTE : delay);
      timers.add(timer);
      return timer;
    };
  const soon = hurry(setTimeout);
  const later: typeof soon = (work, delay = 0) => {
    const timer = soon(work, delay);
    if (delay >= LONG) alarms.set(timer, { due: now() + delay, work });
    return timer;
  };
  const forget = (timer?: NodeJS.Timeout) => {
    if (timer) alarms.delete(timer);
    clearTimeout(timer);
  };

  const quiet = () => undefined;
  const system: Record<string, unknown> = {
    console: {
      ...Object.fromEntries(
        ['log', 'info', 'debug', 'warn', 'trace', 'assert'].map((level) => [level, quiet]),
      ),
      error: (...what: unknown[]) => errors.push(what.map(String).join(' ')),
    },
    performance,
    queueMicrotask,
    TextEncoder,
    atob,
    btoa,
    setTimeout: later,
    clearTimeout: forget,
    setInterval: hurry(setInterval),
    clearInterval,
    setImmediate: later,
    clearImmediate: clearTimeout,
    requestAnimationFrame: (work: (now: number) => void) => later(() => work(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: { hasPromise: () => true },
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, part: (typeof parts)[string]) => (parts[name] = part),
    RN$handleException: (error: Error) => errors.push(error.stack ?? error.message),
    __turboModuleProxy: module,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => module(String(name)) }),
    nativeFabricUIManager: standIn(screen.manager),
    nativeRuntimeScheduler: standIn({
      unstable_scheduleCallback: (_priority: number, work: unknown) =>
        later(() => {
          for (let rest = work; typeof rest === 'function';)
            rest = (rest as (late: boolean) => unknown)(false);
        }),
      unstable_cancelCallback: clearTimeout,
      unstable_shouldYield: () => false,
      unstable_now: () => performance.now(),
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_NormalPriority: 3,
    }),
    expo: createExpo(phone),
    ...oldViews,
  };
  createContext(system);
  system['global'] = runInContext('this', system);
  const passTime = runInContext(
    '(time) => { const { now } = Date; Date.now = () => now() + time; }',
    system,
  ) as (time: number) => void;
  const [bundle] = readdirSync(BUNDLE).filter((name) => name.endsWith('.js'));
  runInContext(readFileSync(`${BUNDLE}/${bundle}`, 'utf8'), system, { filename: 'app.js' });
  if (errors.length > 0) throw new Error(errors.join('\n'));
  let rootTag = 1;
  const draw = (savedState?: object) => {
    phone.intent = openWindow(phone.intent, savedState);
    parts['AppRegistry']?.()['runApplication']?.('main', { rootTag, fabric: true });
  };
  draw(phone.savedState);

  const find = async (label: string | RegExp, isIt: (view: View) => boolean = () => true) => {
    const end = Date.now() + PATIENCE;
    for (;;) {
      const fits = (view: View) =>
        label instanceof RegExp ? label.test(textOf(view)) : textOf(view) === label;
      const view = screen.views().findLast((one) => isIt(one) && fits(one));
      if (view) return view;
      if (Date.now() > end) {
        const drawn = screen.views().filter(({ kind }) => kind === 'RCTRawText');
        throw new Error(`No ${String(label)} in\n${drawn.map(textOf).join('\n')}\n${errors.join('\n')}`);
      }
      await new Promise((done) => setTimeout(done, 20));
    }
  };

  return {
    errors,
    screen,
    /** Waits for what the screen shows. */
    find,
    text: () => screen.views().map(textOf).join('\n'),
    /** What a screen reader is to read as one, but holds a part that is read by itself and does nothing. */
    torn: () =>
      screen
        .views()
        .filter(({ properties }) => properties['accessible'] === true)
        .filter(({ children }) => children.some(hasOwnStop))
        .map(textOf),
    /** One tap. */
    press: async (label: string | RegExp) =>
      screen.tap(await find(label, ({ properties }) => properties['onClick'] === true)),
    /** Leaves the keyboard open, as a person does. */
    type: async (label: RegExp, text: string) => {
      const field = await find(label, ({ kind }) => kind === 'AndroidTextInput');
      screen.tap(field);
      screen.send(field, 'topChange', { text, eventCount: 1 });
    },
    /** Something that a view of the phone's own tells the app. */
    report: async (isIt: (view: View) => boolean, event: string, details: object = {}) =>
      screen.send(await find(/^/, isIt), event, details),
    /** Something that the phone tells the app by itself. */
    tell,
    /** What was to happen in this time does. */
    wait(time: number) {
      passed += time;
      for (const [timer, { due, work }] of [...alarms])
        if (due <= now()) {
          forget(timer);
          work();
        }
    },
    /** The phone's own back key. */
    goBack: async (times: number) => {
      for (let left = times; left > 0; left--) {
        tell('hardwareBackPress', null);
        await new Promise((done) => setTimeout(done, 200));
      }
    },
    /** The customer taps a notification while the app runs. */
    tapMessage: (message: PushMessage) => {
      phone.intent = { message };
      messages.tap(message);
      tell('rnfb_messaging_notification_opened', message);
    },
    /**
     * The customer turns to other apps, and comes back to a new window: the process has lived on. What opens it is new, or
     * else it is the old window made anew.
     */
    comeBack: async ({ after = 0, intent }: { after?: number; intent?: Intent } = {}) => {
      tell('appStateDidChange', { app_state: 'background' });
      passTime(after);
      (system['RN$stopSurface'] as (window: number) => void)(rootTag);
      // What the old window drew hears no more when the new one opens.
      await new Promise((done) => setTimeout(done, 100));
      if (intent) phone.intent = intent;
      rootTag += 10;
      screen.clear();
      draw(intent ? undefined : {});
      tell('appStateDidChange', { app_state: 'active' });
    },
    /** Every text that this window has drawn so far. */
    seen: screen.seen,
    close: () => timers.forEach((timer) => clearTimeout(timer)),
  };
}

export type App = ReturnType<typeof startApp>;
