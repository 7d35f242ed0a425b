import { useEffect } from 'react';

import {
  saveDeviceId,
  selectDeviceId,
  selectIsRegisteredForAnother,
  selectLoggedIn,
  setDeviceIdSaved,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { randomUUID } from '@/platform/random';

import { useModifyDeviceMutation } from './deviceRegistration';
import { pushToken, usePushToken } from './pushToken';
import { registerDevice } from './registerDevice';

/** Gives this installation its id, and keeps the operator's record of the device up to date. For the root view. */
export function useDeviceId() {
  const dispatch = useAppDispatch();
  const deviceId = useAppSelector(selectDeviceId);
  const loggedIn = useAppSelector(selectLoggedIn);
  const isForAnother = useAppSelector(selectIsRegisteredForAnother);
  const { known, registered } = usePushToken();
  const send = useModifyDeviceMutation();

  useEffect(() => {
    if (deviceId) return;
    const id = randomUUID();
    dispatch(saveDeviceId(id));
    dispatch(setDeviceIdSaved(id));
    pushToken.setRegistered(undefined);
  }, [deviceId, dispatch]);

  const isDue = deviceId !== '' && (known !== registered || isForAnother);
  useEffect(() => {
    if (loggedIn && isDue) void registerDevice(send);
  }, [loggedIn, isDue, send]);

  return { deviceId };
}
