/*
 * Joins the stored device id and device info into the flat descriptor that the request hooks send.
 */
import { selectDeviceId, selectDeviceInfo, useAppSelector } from '@/core/store';

import type { TrustedDeviceDescriptor } from './api';

/** This installation, as requests name it. */
export function useThisDevice(): TrustedDeviceDescriptor {
  const id = useAppSelector(selectDeviceId);
  const info = useAppSelector(selectDeviceInfo);
  return { id, ...info };
}
