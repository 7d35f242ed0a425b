import { api, sendTo, TRY_REPEAT_ADD_DEVICE, useApiSend } from '@/core/api';
import { selectDeviceId, selectLoggedIn, store, type DeviceInfo } from '@/core/store';
import { brand, isPhysicalDevice, model, osBuildId, osName, osVersion } from '@/platform/deviceInfo';

/** This device, as the operator keeps it. */
export interface DeviceRegistration {
  /** Where push messages go; empty until the device has a token. */
  firebaseId: string;
  isDevice: boolean;
  type: DeviceInfo['type'];
  brand: string;
  model: string;
  os: { name: string; version: string; buildId: string };
}

export const describeDevice = (firebaseId: string, type: DeviceInfo['type']): DeviceRegistration => ({
  firebaseId,
  isDevice: isPhysicalDevice,
  type,
  brand,
  model,
  os: { name: osName, version: osVersion, buildId: osBuildId },
});

/** The description is asked for anew at each attempt: a token may have come since the last. */
export const useModifyDeviceMutation = () =>
  useApiSend<() => DeviceRegistration>(
    ['modify-device'],
    sendTo(
      'PUT',
      () => api`/api/v1/device/${selectDeviceId(store.getState())}`,
      (describe) => describe(),
    ),
    // Without a session there is nobody to register the device for: the next sign-in begins anew.
    (failures) => failures < TRY_REPEAT_ADD_DEVICE && selectLoggedIn(store.getState()),
  );
