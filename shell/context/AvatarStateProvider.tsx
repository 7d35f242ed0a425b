import { useMemo, type ReactNode } from 'react';

import { setAvatar, useAppDispatch, useAppSelector } from '@/core/store';
import { AvatarStateContext } from '@/ui-kit';

/** Keeps the picture that the customer chose for a number, for every tile that shows one. Stands at the app's root. */
export function AvatarStateProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const avatars = useAppSelector((state) => state.avatar.selectedAvatars);
  const state = useMemo(
    () => ({
      getAvatarIndex: (msisdn: string) => avatars[msisdn] ?? 0,
      setAvatarIndex: (msisdn: string, iconIndex: number) => dispatch(setAvatar({ msisdn, iconIndex })),
    }),
    [avatars, dispatch],
  );
  return <AvatarStateContext value={state}>{children}</AvatarStateContext>;
}
