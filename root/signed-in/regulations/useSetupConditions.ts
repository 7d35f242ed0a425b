/*
 * Gathers what the store, the biometrics and the regulations say about the customer and sends it
 * to the onboarding machine as one event. OnboardingGroup waits for the resulting state before it
 * sends Initialize.
 */
import { useEffect, useEffectEvent } from 'react';

import { RegulationsAcceptanceState } from '@/core/api';
import {
  LoginType,
  selectCurrentLoginContext,
  selectIsDeviceAuthorizationNeeded,
  selectIsSsoAuthorizationNeeded,
  SSOLoginSubtype,
  useAppSelector,
} from '@/core/store';
import { useBiometrics } from '@/features/sign-in';
import { useAuthorizationDict } from '@/shell/session';
import { useOnboardingActor } from '@/shell/machines';
import { useRegulationDocuments } from '@/shell/regulations';

/** Tells the onboarding machine which steps this customer has to go through, once the regulations are known. */
export function useSetupConditions(skipAutomaticInitialization: boolean) {
  const [, send] = useOnboardingActor();
  const { showRegulations, isLoaded } = useRegulationDocuments(RegulationsAcceptanceState.NOT_ACCEPTED);
  const { shouldShowBiometricsSettingsGroup } = useBiometrics();
  const { getLoginSubType } = useAuthorizationDict();
  const isAutomatic = useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC;
  const needsNumber = useAppSelector(selectIsSsoAuthorizationNeeded);
  const needsDevice = useAppSelector(selectIsDeviceAuthorizationNeeded);

  // As an effect event it reads the latest values when called, without making them reasons to send
  // again. The number step needs all three conditions: a business login or an automatic one skips
  // it even when needsNumber is true.
  const load = useEffectEvent(() =>
    send({
      type: 'LoadSetupConditions',
      isRegulationsAcceptationRequired: showRegulations,
      isBiometricsProcessRequired: shouldShowBiometricsSettingsGroup(),
      isSSOAuthorizationProcessRequired:
        needsNumber && getLoginSubType() !== SSOLoginSubtype.BUSINESS && !isAutomatic,
      isTrustedDeviceProcessRequired: needsDevice,
      exitProcessOnSuccess: false,
      isOneTimeOtp: false,
    }),
  );

  // Sends nothing before the documents are loaded, and sends again if showRegulations changes
  // afterwards.
  useEffect(() => {
    if (isLoaded && !skipAutomaticInitialization) load();
  }, [isLoaded, showRegulations, skipAutomaticInitialization]);
}
