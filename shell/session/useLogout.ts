import { useQueryClient } from '@tanstack/react-query';

import { useLogoutMutation } from '@/core/api';
import { logout, useAppDispatch } from '@/core/store';

import { useLoginActor, useOnboardingActor } from '../machines';

/** Ends the session: with the operator first, then here. */
export function useLogout() {
  const dispatch = useAppDispatch();
  const cache = useQueryClient();
  const { mutateAsync: revoke } = useLogoutMutation();
  const [, , { restart: restartLogin }] = useLoginActor();
  const [, , { restart: restartOnboarding }] = useOnboardingActor();

  const onLogout = () => {
    void revoke()
      .catch((error: unknown) => console.error('Logout problem', error))
      .then(() => {
        dispatch(logout());
        cache.clear();
        restartLogin();
        restartOnboarding();
      });
  };
  return { onLogout };
}
