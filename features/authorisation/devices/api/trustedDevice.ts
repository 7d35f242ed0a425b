/*
 * Defines the two requests for trusting a new device: one has a code sent, the other hands the
 * code back with the device. Both keys contain the encoded device id. The first builds its body
 * from the deviceId given to the hook, so its caller passes no variables.
 */
import { api, sendTo, useApiMutation } from '@/core/api';
import type { DeviceInfo } from '@/core/store';

import { trustedDevicesKey } from '../../security/api/trustedDevices';

/**
 * The id lies beside the device info in one flat object, the shape that useThisDevice returns.
 */
export interface TrustedDeviceDescriptor extends DeviceInfo {
  id: string;
}

/** Has a code for a new device sent to the contact on record. */
export const useSendOtpTrustedDeviceMutation = (deviceId: string) =>
  useApiMutation(
    [`otp-trusted-device-${encodeURIComponent(deviceId)}`],
    sendTo<void>(
      'POST',
      () => api`/api/v1/sso/trusted-device/otp`,
      () => ({ deviceId }),
    ),
  );

/**
 * Marks trustedDevicesKey as stale, since a list loaded earlier lacks the device just added.
 */
export const useAddTrustedDeviceMutation = (deviceId: string) =>
  useApiMutation<{ otp: string; device: TrustedDeviceDescriptor }>(
    [`add-trusted-device-${encodeURIComponent(deviceId)}`],
    sendTo('POST', () => api`/api/v1/sso/trusted-device`),
    { makesStale: [trustedDevicesKey] },
  );
