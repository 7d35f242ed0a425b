import { api, type ApiMutationOptions, sendTo, useApiMutation } from '@/core/api';
import type { DeviceInfo } from '@/core/store';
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
export const useModifyDeviceMutation = (
  deviceId: string,
  options?: ApiMutationOptions<() => DeviceRegistration>,
) =>
  useApiMutation<() => DeviceRegistration>(
    ['modify-device'],
    sendTo(
      'PUT',
      () => api`/api/v1/device/${deviceId}`,
      (describe) => describe(),
    ),
    options,
  );
