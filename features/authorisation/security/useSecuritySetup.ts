import { loadConditions, useOnboardingActor } from '@/shell/machines';
import { useAppNavigation } from '@/shell/navigation';

type Step = 'ConfigurePin' | 'ConfigureBiometrics' | 'InitializeTwoStepProcess';

/** Has the onboarding machine run one of its steps once more, by itself, and shows it. */
export function useSecuritySetup() {
  const navigation = useAppNavigation();
  const [, send, { restart }] = useOnboardingActor();

  return (step: Step) => {
    const isContact = step === 'InitializeTwoStepProcess';
    restart();
    send([
      loadConditions({
        isBiometricsProcessRequired: !isContact,
        isTrustedDeviceProcessRequired: isContact,
        exitProcessOnSuccess: true,
      }),
      'Initialize',
      step,
    ]);
    navigation.navigate('SecurityGroup');
  };
}
