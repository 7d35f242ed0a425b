import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { t } from '@/core/i18n';
import { settings } from '@/core/settings';
import {
  selectTrustedDeviceAuthType,
  setUserContext,
  TrustedDeviceAuthType,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';
import { useAppNavigation } from '@/shell/navigation';

import { screenOfStep } from './onboardingScreens';

const deviceStart = {
  [TrustedDeviceAuthType.FIRST_AUTHORIZATION]: 'InitializeTrustedDeviceProcess',
  [TrustedDeviceAuthType.NEW_DEVICE]: 'InitializeNewDeviceProcess',
  [TrustedDeviceAuthType.TWO_STEP_VERIFICATION]: 'InitializeTwoStepProcess',
} as const;

/** Turns each state of the onboarding machine into what the customer sees, while the group is in front. */
export function useOnboardingSteps(skipAutomaticInitialization: boolean) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const deviceCase = useAppSelector(selectTrustedDeviceAuthType);
  const [state, send, { goBack }] = useOnboardingActor();

  const show = useCallback(() => {
    if (state.matches('SetupConditionsLoaded') && !skipAutomaticInitialization) return send('Initialize');
    if (state.matches('TrustedDevicesProcess.TrustedDevicesGroup')) {
      return deviceCase && send(deviceStart[deviceCase]);
    }
    if (state.matches('SSOAuthorizationProcess.GenericInfoView')) {
      return navigation.push('GenericInfoView', {
        contentId: 'account-info-help',
        title: t('SsoGenericInfoView:Title'),
      });
    }
    if (state.matches('SSOAuthorizationProcess.GenericWebView')) {
      return navigation.push('GenericWebView', {
        url: `${settings.contactCentreUrl}/widget/webview/ssotarvik/`,
        scrollBehavior: 'padding',
        callbackUrl: '#close',
        onCallback: goBack,
        closeOnCallback: true,
      });
    }
    if (state.matches('ExitProcess') && state.context.exitProcessOnSuccess) {
      dispatch(setUserContext({}));
      return navigation.goBack();
    }
    const target = screenOfStep(state);
    if (target) navigation.replace(...target);
  }, [state, send, goBack, navigation, dispatch, deviceCase, skipAutomaticInitialization]);

  useFocusEffect(
    useCallback(() => {
      show();
    }, [show]),
  );
}
