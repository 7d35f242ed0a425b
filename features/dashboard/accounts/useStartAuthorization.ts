import { AuthorizationServiceType } from '@/core/store';
import { loadConditions, useFlowServices } from '@/shell/machines';
import { useAppNavigation } from '@/shell/navigation';

/** Starts the proof that a number or an agreement belongs to the customer. It ends where it began. */
export function useStartAuthorization() {
  const navigation = useAppNavigation();
  const { setupService } = useFlowServices();

  return (id: string, type: AuthorizationServiceType) => {
    setupService.restart();
    setupService.send([
      loadConditions({
        isSSOAuthorizationProcessRequired: true,
        exitProcessOnSuccess: true,
        initialAuthorizationMsisdn: type === AuthorizationServiceType.MSISDN ? id : undefined,
      }),
      'Initialize',
    ]);
    navigation.navigate('OnboardingGroup', { skipAutomaticInitialization: true });
    setupService.send(type === AuthorizationServiceType.MSISDN ? 'MSISDN' : 'Installments');
  };
}
