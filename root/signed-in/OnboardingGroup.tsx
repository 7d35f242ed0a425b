import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useOnboardingActor } from '@/shell/machines';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { ScrollContainer, SkeletonTile } from '@/ui-kit';

/** Shows the steps between sign-in and the home screen, as the onboarding machine decides. */
export function OnboardingGroup({ route }: ScreenProps<'OnboardingGroup'>) {
  const { skipAutomaticInitialization } = route.params;
  const navigation = useAppNavigation();
  const [state, send, { restart }] = useOnboardingActor();

  useEffect(() => {
    if (skipAutomaticInitialization) return;
    restart();
    send({
      type: 'LoadSetupConditions',
      isRegulationsAcceptationRequired: false,
      isBiometricsProcessRequired: false,
      isSSOAuthorizationProcessRequired: false,
      isTrustedDeviceProcessRequired: false,
      exitProcessOnSuccess: false,
      isOneTimeOtp: false,
    });
  }, [skipAutomaticInitialization, restart, send]);

  useFocusEffect(
    useCallback(() => {
      if (state.matches('SetupConditionsLoaded')) send('Initialize');
      if (state.matches('AuthenticatedHomeView')) navigation.replace('AuthenticatedHomeView');
    }, [state, send, navigation]),
  );

  return (
    <ScrollContainer safeAreView>
      <SkeletonTile />
    </ScrollContainer>
  );
}
