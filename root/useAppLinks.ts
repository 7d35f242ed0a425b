import { getStateFromPath, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';

import { selectLoggedIn, store } from '@/core/store';
import { deepLinksConfig } from '@/features/sign-in';
import { onLink } from '@/platform/links';
import { useFlowServices } from '@/shell/machines';
import { whenFree, type Routes } from '@/shell/navigation';

/** No link of the operator's is longer. */
const LONGEST_LINK = 4_000;

/** The screens that a link to the app names; none for an unknown link. */
export const screensOfLink = (link: string | null) =>
  link === null || link.length > LONGEST_LINK ? undefined : getStateFromPath(link, deepLinksConfig);

/**
 * Follows links that arrive while the app runs. They all lead to the sign-in, as they do at a start: with nothing left of
 * what a signed-out customer had open. A signed-in one stays where they are.
 */
export function useAppLinks(navigation: NavigationContainerRefWithCurrent<Routes>) {
  const { loginService } = useFlowServices();
  useEffect(
    () =>
      onLink((link) => {
        const screens = screensOfLink(link);
        if (!screens) return;
        whenFree(() => {
          if (selectLoggedIn(store.getState())) return;
          loginService.restart();
          navigation.resetRoot(screens);
        });
      }),
    [navigation, loginService],
  );
}
