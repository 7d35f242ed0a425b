import {
  deleteApplicationPin,
  deleteUserCredentialsBiometrics,
  resetBiometricsState,
  selectBiometricsOption,
  selectPinCredentialsSaved,
  selectUserCredentialsSavedBiometrics,
  setBiometricsDeletionStatus,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useBiometricsInfo } from '@/features/sign-in';

import { useSecuritySetup } from './useSecuritySetup';

/** PIN and biometrics as ways to sign in. One excludes the other: before a set-up starts, the other one's secrets go. */
export function useBiometricsSettings() {
  const dispatch = useAppDispatch();
  const startSetup = useSecuritySetup();
  useBiometricsInfo(); // keeps the store told what the device offers

  const deletePinCode = () => {
    dispatch(setBiometricsDeletionStatus(true));
    void dispatch(deleteApplicationPin());
  };
  const deleteBiometrics = () => void dispatch(deleteUserCredentialsBiometrics());

  return {
    biometricsOption: useAppSelector(selectBiometricsOption),
    pinSaved: useAppSelector(selectPinCredentialsSaved),
    biometricsSaved: useAppSelector(selectUserCredentialsSavedBiometrics),
    deletePinCode,
    deleteBiometrics,
    setPinCode: () => {
      dispatch(resetBiometricsState());
      deleteBiometrics();
      startSetup('ConfigurePin');
    },
    setBiometrics: () => {
      dispatch(resetBiometricsState());
      deletePinCode();
      startSetup('ConfigureBiometrics');
    },
  };
}
