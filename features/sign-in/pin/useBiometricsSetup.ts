import { useEffect, useEffectEvent } from 'react';

import { useFeatureFlag } from '@/core/flags';
import {
  BiometricsAuthenticationEnum,
  deleteUserCredentialsBiometrics,
  disableBiometrics,
  getCredentialsFromBiometricStore,
  saveUserCredentialsBiometrics,
  selectBiometricsOption,
  selectCurrentCompanyContext,
  selectSsoFormCredentials,
  setFirstBiometricLoginSubtype,
  setShowFibonacciBiometrics,
  switchCurrentPinOrBiometryContext,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';

/** Puts the credentials of this session behind the device's biometrics, once for each time that the screen opens. */
export function useBiometricsSetup() {
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const { showBiometricsPrompts } = useFeatureFlag();
  const method = useAppSelector(selectBiometricsOption);
  const credentials = useAppSelector(selectSsoFormCredentials);
  const companyContext = useAppSelector(selectCurrentCompanyContext);

  useEffect(() => {
    dispatch(setShowFibonacciBiometrics(showBiometricsPrompts));
  }, [dispatch, showBiometricsPrompts]);

  const save = useEffectEvent(async () => {
    if (!method || !credentials) throw new Error('There is nothing to save, or nothing to save it behind');
    const alias = await dispatch(saveUserCredentialsBiometrics(credentials)).unwrap();
    // Writing asks for a finger; whether a face opens the record shows only when it is read.
    if (method !== BiometricsAuthenticationEnum.FINGERPRINT) await getCredentialsFromBiometricStore(alias);
    dispatch(setFirstBiometricLoginSubtype(credentials.ssoLoginSubtype));
    dispatch(switchCurrentPinOrBiometryContext(companyContext));
  });

  const withdraw = useEffectEvent(async () => {
    await dispatch(deleteUserCredentialsBiometrics());
    dispatch(disableBiometrics());
  });

  useEffect(() => {
    let isOpen = true;
    const enrol = async () => {
      const isSaved = await save().then(
        () => true,
        () => false,
      );
      // The customer has left the screen meanwhile, and so has not agreed.
      if (!isSaved || !isOpen) await withdraw();
      if (isOpen) send(isSaved ? 'SetupSuccess' : 'BACK');
    };
    void enrol();
    return () => {
      isOpen = false;
    };
  }, [send]);
}
