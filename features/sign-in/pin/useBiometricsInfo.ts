import { useEffect } from 'react';

import {
  BiometricsAuthenticationEnum,
  biometricsAuthenticationOption,
  disableBiometrics,
  selectBiometricsOption,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { getBiometrics } from '@/platform/biometrics';
import { useOnboardingActor } from '@/shell/machines';

/** Only a fingerprint that the system calls strong will do. */
async function findMethod() {
  const { hasHardware, level, types } = await getBiometrics();
  const isUsable = hasHardware && level === 'strong' && types.includes('fingerprint');
  return isUsable ? BiometricsAuthenticationEnum.FINGERPRINT : null;
}

/** Finds out which biometrics the device offers, and starts the set-up of these or of a PIN. */
export function useBiometricsInfo() {
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const option = useAppSelector(selectBiometricsOption);

  // At each drawing: the customer may come back from the system's settings with a new finger.
  useEffect(() => {
    void findMethod()
      .catch(() => null)
      .then((found) => dispatch(biometricsAuthenticationOption({ option: found })));
  });

  return {
    onPress: (pinOnly = false) => send(option && !pinOnly ? 'ConfigureBiometrics' : 'ConfigurePin'),
    onSkip: () => {
      dispatch(disableBiometrics());
      send('Skip');
    },
  };
}
