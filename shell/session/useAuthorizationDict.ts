import {
  selectFirstBiometricLoginSubtype,
  selectSSOLoginType,
  selectSsoLoginSubtype,
  SSOLoginType,
  store,
  useAppSelector,
  type StoreState,
} from '@/core/store';

const selectLoginSubType = (state: StoreState) =>
  selectSSOLoginType(state) === SSOLoginType.PASSWORD
    ? selectSsoLoginSubtype(state)
    : selectFirstBiometricLoginSubtype(state);

/** As which kind of customer the present session was opened. */
export const useAuthorizationDict = () => ({
  ssoLoginType: useAppSelector(selectSSOLoginType),
  loginSubtype: useAppSelector(selectSsoLoginSubtype),
  biometricLoginSubtype: useAppSelector(selectFirstBiometricLoginSubtype),
  /** Answers for now, also while a sign-in is under way that has changed it. */
  getLoginSubType: () => selectLoginSubType(store.getState()),
});
