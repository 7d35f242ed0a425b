import {
  selectDeviceInfo,
  selectIsRegisteredForAnother,
  selectLoggedIn,
  setRegisteredFor,
  store,
  userAppId,
} from '@/core/store';

import { describeDevice, type DeviceRegistration } from './deviceRegistration';
import { pushToken } from './pushToken';

type Send = (describe: () => DeviceRegistration) => Promise<unknown>;

let isRunning = false;

const isOutdated = () => {
  const { known, registered } = pushToken.get();
  const state = store.getState();
  return selectLoggedIn(state) && (known !== registered || selectIsRegisteredForAnother(state));
};

/** One registration at a time: two on their way could arrive in the wrong order. */
export async function registerDevice(send: Send) {
  if (isRunning) return;
  isRunning = true;
  try {
    // Another customer may sign in before the token is back.
    await pushToken.load();
    while (isOutdated()) {
      let sent = '';
      let customer = '';
      await send(() => {
        customer = userAppId(store.getState());
        sent = pushToken.get().known;
        return describeDevice(sent, selectDeviceInfo(store.getState()).type);
      });
      store.dispatch(setRegisteredFor(customer));
      pushToken.setRegistered(sent);
      if (sent) await pushToken.save(sent);
    }
  } catch (error) {
    console.warn('DeviceId is not saved in backend. Error: ', error);
  } finally {
    isRunning = false;
  }
}
