import { getStateFromPath, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { LoginType, selectCurrentLoginContext, selectLoggedIn, useAppSelector } from '@/core/store';
import { canConfirm, deepLinksConfig } from '@/features/sign-in';
import { onLink } from '@/platform/links';
import { useFlowServices } from '@/shell/machines';
import { whenFree, type Routes } from '@/shell/navigation';
import { isSessionEnding, useLogout } from '@/shell/session';

/** No link of the operator's is longer. */
const LONGEST_LINK = 4_000;

/** The screens that a link to the app names; none for an unknown link. */
export const screensOfLink = (link: string | null) =>
  link === null || link.length > LONGEST_LINK ? undefined : getStateFromPath(link, deepLinksConfig);

type Screens = ReturnType<typeof screensOfLink>;

/**
 * Follows links that arrive while the app runs. They all lead to the sign-in, as they do at a start: with nothing left of
 * what a signed-out customer had open. Who is signed in with an account stays where they are.
 */
export function useAppLinks(navigation: NavigationContainerRefWithCurrent<Routes>) {
  const { loginService } = useFlowServices();
  const loggedIn = useAppSelector(selectLoggedIn);
  const isRecognised = useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC;
  const { onLogout } = useLogout();
  const waiting = useRef<Screens>(undefined);

  const open = useEffectEvent((screens: Screens) => {
    if (!screens || (loggedIn && !isRecognised)) return;
    if (loggedIn) {
      // The mobile network has signed them in again, before they came to confirm their new account.
      waiting.current = screens;
      return onLogout();
    }
    loginService.restart();
    navigation.resetRoot(screens);
  });

  const receive = useEffectEvent((screens: Screens) => {
    // Whom the mobile network signs in may have no account: any other link would leave them before its form.
    if (loggedIn && isRecognised && !canConfirm(screens?.routes[0]?.params)) return;
    // Who comes back after a long time is signed out a moment after the link has arrived.
    if (isSessionEnding()) waiting.current = screens;
    else whenFree(() => open(screens));
  });

  useEffect(() => onLink((link) => receive(screensOfLink(link))), []);
  useEffect(() => {
    if (loggedIn) return;
    open(waiting.current);
    waiting.current = undefined;
  }, [loggedIn]);
}
