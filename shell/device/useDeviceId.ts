import { useEffect } from 'react';

import { TRY_REPEAT_ADD_DEVICE } from '@/core/api';
import {
  saveDeviceId,
  selectDeviceId,
  selectLoggedIn,
  setDeviceIdSaved,
  store,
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
  const { known, registered } = usePushToken();
  const { mutateAsync } = useModifyDeviceMutation(deviceId, {
    // Without a session there is nobody to register the device for: the next sign-in begins anew.
    retry: (failures) => failures < TRY_REPEAT_ADD_DEVICE && selectLoggedIn(store.getState()),
  });

  useEffect(() => {
    if (deviceId) return;
    const id = randomUUID();
    dispatch(saveDeviceId(id));
    dispatch(setDeviceIdSaved(id));
    pushToken.setRegistered(undefined);
  }, [deviceId, dispatch]);

  const isDue = deviceId !== '' && known !== registered;
  useEffect(() => {
    if (loggedIn && isDue) void registerDevice(mutateAsync);
  }, [loggedIn, isDue, mutateAsync]);

  return { deviceId };
}
