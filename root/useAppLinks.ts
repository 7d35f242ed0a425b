import { getStateFromPath, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { LoginType, selectCurrentLoginContext, selectLoggedIn, useAppSelector } from '@/core/store';
import { deepLinksConfig } from '@/features/sign-in';
import { onLink } from '@/platform/links';
import { useFlowServices } from '@/shell/machines';
import { whenFree, type Routes } from '@/shell/navigation';
import { isSessionEnding, useLogout } from '@/shell/session';

/** No link of the operator's is longer. */
const LONGEST_LINK = 4_000;

/** The screens that a link to the app names; none for an unknown link. */
export const screensOfLink = (link: string | null) =>
  link === null || link.length > LONGEST_LINK ? undefined : getStateFromPath(link, deepLinksConfig);

/**
 * Follows links that arrive while the app runs. They all lead to the sign-in, as they do at a start: with nothing left of
 * what a signed-out customer had open. Who is signed in with an account stays where they are.
 */
export function useAppLinks(navigation: NavigationContainerRefWithCurrent<Routes>) {
  const { loginService } = useFlowServices();
  const loggedIn = useAppSelector(selectLoggedIn);
  const isRecognised = useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC;
  const { onLogout } = useLogout();
  const waiting = useRef<ReturnType<typeof screensOfLink>>(undefined);

  const open = useEffectEvent((screens: typeof waiting.current) => {
    if (!screens || (loggedIn && !isRecognised)) return;
    if (loggedIn) {
      // The mobile network has signed them in again, before they came to confirm their new account.
      waiting.current = screens;
      return onLogout();
    }
    loginService.restart();
    navigation.resetRoot(screens);
  });

  useEffect(
    () =>
      onLink((link) => {
        const screens = screensOfLink(link);
        // Who comes back after a long time is signed out a moment after the link has arrived.
        if (isSessionEnding()) waiting.current = screens;
        else whenFree(() => open(screens));
      }),
    [],
  );
  useEffect(() => {
    if (loggedIn) return;
    open(waiting.current);
    waiting.current = undefined;
  }, [loggedIn]);
}
