import { api, getFrom, sendTo, useApiMutation, useApiQuery } from '@/core/api';

/** A browser that the account remembers, or a phone with the app. Further types are not for the customer's eyes. */
export interface TrustedDevice {
  id: string;
  name?: string;
  browserName?: string;
  type?: string;
  osName?: string;
  createDate?: string;
  lastLoginDate?: string;
}

/** What a device is called; the least that tells it from others. */
export const nameOf = ({ id, name, browserName, osName }: TrustedDevice) =>
  name || browserName || osName || id;

export const trustedDevicesKey = ['trusted-devices'];

export const useGetTrustedDevicesQuery = () =>
  useApiQuery<{ devices?: TrustedDevice[] }>(
    trustedDevicesKey,
    getFrom(() => api`/api/v1/sso/trusted-devices`),
  );

export const useDeleteTrustedDeviceMutation = () =>
  useApiMutation<string>(
    ['delete-trusted-devices-mutation'],
    sendTo(
      'DELETE',
      (id) => api`/api/v1/sso/trusted-device/${id}`,
      () => undefined,
    ),
    { makesStale: [trustedDevicesKey] },
  );
