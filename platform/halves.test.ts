/* eslint-disable @typescript-eslint/consistent-type-imports -- a hundred lines of imports would say no more */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

/** Compiles only where both halves of a capability have the same names with the same types. */
const same = <Phone, Browser>(
  answer: [Phone, Browser] extends [Browser, Phone] ? true : 'the halves differ',
) => answer;

const halves = {
  accessibility: same<typeof import('./accessibility/index'), typeof import('./accessibility/index.web')>(
    true,
  ),
  alert: same<typeof import('./alert/index'), typeof import('./alert/index.web')>(true),
  animation: same<typeof import('./animation/index'), typeof import('./animation/index.web')>(true),
  appLinks: same<typeof import('./appLinks/index'), typeof import('./appLinks/index.web')>(true),
  backButton: same<typeof import('./backButton/index'), typeof import('./backButton/index.web')>(true),
  biometrics: same<typeof import('./biometrics/index'), typeof import('./biometrics/index.web')>(true),
  carrier: same<typeof import('./carrier/index'), typeof import('./carrier/index.web')>(true),
  clipboard: same<typeof import('./clipboard/index'), typeof import('./clipboard/index.web')>(true),
  contacts: same<typeof import('./contacts/index'), typeof import('./contacts/index.web')>(true),
  deviceInfo: same<typeof import('./deviceInfo/index'), typeof import('./deviceInfo/index.web')>(true),
  fileLogger: same<typeof import('./fileLogger/index'), typeof import('./fileLogger/index.web')>(true),
  files: same<typeof import('./files/index'), typeof import('./files/index.web')>(true),
  focus: same<typeof import('./focus/index'), typeof import('./focus/index.web')>(true),
  fonts: same<typeof import('./fonts/index'), typeof import('./fonts/index.web')>(true),
  huaweiKits: same<typeof import('./huaweiKits/index'), typeof import('./huaweiKits/index.web')>(true),
  keyboard: same<typeof import('./keyboard/index'), typeof import('./keyboard/index.web')>(true),
  links: same<typeof import('./links/index'), typeof import('./links/index.web')>(true),
  locale: same<typeof import('./locale/index'), typeof import('./locale/index.web')>(true),
  location: same<typeof import('./location/index'), typeof import('./location/index.web')>(true),
  map: same<typeof import('./map/index'), typeof import('./map/index.web')>(true),
  network: same<typeof import('./network/index'), typeof import('./network/index.web')>(true),
  orientation: same<typeof import('./orientation/index'), typeof import('./orientation/index.web')>(true),
  push: same<typeof import('./push/index'), typeof import('./push/index.web')>(true),
  random: same<typeof import('./random/index'), typeof import('./random/index.web')>(true),
  secureStore: same<typeof import('./secureStore/index'), typeof import('./secureStore/index.web')>(true),
  smsCode: same<typeof import('./smsCode/index'), typeof import('./smsCode/index.web')>(true),
  splash: same<typeof import('./splash/index'), typeof import('./splash/index.web')>(true),
  statusBar: same<typeof import('./statusBar/index'), typeof import('./statusBar/index.web')>(true),
  storeReview: same<typeof import('./storeReview/index'), typeof import('./storeReview/index.web')>(true),
  storeVersion: same<typeof import('./storeVersion/index'), typeof import('./storeVersion/index.web')>(true),
  tasks: same<typeof import('./tasks/index'), typeof import('./tasks/index.web')>(true),
  traces: same<typeof import('./traces/index'), typeof import('./traces/index.web')>(true),
  transport: same<typeof import('./transport/index'), typeof import('./transport/index.web')>(true),
  userActivity: same<typeof import('./userActivity/index'), typeof import('./userActivity/index.web')>(true),
  webPage: same<typeof import('./webPage/index'), typeof import('./webPage/index.web')>(true),
};

const capabilities = readdirSync(__dirname).filter((name) => existsSync(join(__dirname, name, 'index.ts')));

test('every capability is compared above', () => {
  expect(Object.keys(halves)).toEqual(capabilities);
});

test.each(capabilities)("%s: the browser's half loads", (name) => {
  expect(Object.keys(require(`./${name}/index.web`) as object)).not.toEqual([]);
});
