import { selectIsDeviceAuthorizationNeeded, selectMainFlowNavigator, store } from '@/core/store';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';
import { useTrustedDevice } from '@/shell/session';

/**
 * The way on from a failure. After a sign-in the operator is first asked how things stand: the proof may have been taken,
 * and only its answer lost. A second one would be refused for ever.
 */
export function useDeviceRestart() {
  const [, send] = useOnboardingActor();
  const { refetch: checkDevice } = useTrustedDevice();

  const { submit, isSubmitting } = useSubmission(
    { key: ['device-check'], run: checkDevice },
    {
      onDone: () => send(selectIsDeviceAuthorizationNeeded(store.getState()) ? 'Restart' : 'Complete'),
      onFailed: () => send('Restart'),
    },
  );

  return {
    isLoading: isSubmitting,
    restart: () => (selectMainFlowNavigator(store.getState()) ? send('Restart') : submit()),
  };
}
