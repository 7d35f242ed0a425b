import { selectDeviceInfo, selectLoggedIn, store } from '@/core/store';

import { describeDevice, type DeviceRegistration } from './deviceRegistration';
import { pushToken } from './pushToken';

type Send = (describe: () => DeviceRegistration) => Promise<unknown>;

let isRunning = false;

const isOutdated = () => {
  const { known, registered } = pushToken.get();
  return known !== registered && selectLoggedIn(store.getState());
};

/** One registration at a time: two on their way could arrive in the wrong order. */
export async function registerDevice(send: Send) {
  if (isRunning) return;
  isRunning = true;
  try {
    while (isOutdated()) {
      let sent = '';
      await send(() => {
        sent = pushToken.get().known;
        return describeDevice(sent, selectDeviceInfo(store.getState()).type);
      });
      pushToken.setRegistered(sent);
      if (sent) await pushToken.save(sent);
    }
  } catch (error) {
    console.warn('DeviceId is not saved in backend. Error: ', error);
  } finally {
    isRunning = false;
  }
}
