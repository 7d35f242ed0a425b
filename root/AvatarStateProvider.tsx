/*
 * Links the redux store to the context that ui-kit offers for avatars: reads come from the
 * selectedAvatars map, writes go out as setAvatar actions, and a changed map makes a new context
 * value.
 */
import { useMemo, type PropsWithChildren } from 'react';

import { setAvatar, useAppDispatch, useAppSelector } from '@/core/store';
import { AvatarStateContext } from '@/ui-kit';

/** Remembers which avatar the customer has chosen for each number. */
export function AvatarStateProvider({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const selectedAvatars = useAppSelector((state) => state.avatar.selectedAvatars);
  const state = useMemo(
    () => ({
      // A number without a choice gets avatar 0.
      getAvatarIndex: (msisdn: string) => selectedAvatars[msisdn] ?? 0,
      setAvatarIndex: (msisdn: string, iconIndex: number) => void dispatch(setAvatar({ msisdn, iconIndex })),
    }),
    [selectedAvatars, dispatch],
  );
  return <AvatarStateContext value={state}>{children}</AvatarStateContext>;
}
