import {
  getActionFromState,
  getStateFromPath,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { useEffect } from 'react';

import { selectLoggedIn, store } from '@/core/store';
import { deepLinksConfig } from '@/features/sign-in';
import { onLink } from '@/platform/links';
import type { Routes } from '@/shell/navigation';

/** No link of the operator's is longer. */
const LONGEST_LINK = 4_000;

/** The screens that a link to the app names; none for a link that nobody knows. */
export const screensOfLink = (link: string | null) =>
  link === null || link.length > LONGEST_LINK ? undefined : getStateFromPath(link, deepLinksConfig);

/** Follows links that arrive while the app runs. They all lead to the sign-in: a signed-in customer stays where they are. */
export function useAppLinks(navigation: NavigationContainerRefWithCurrent<Routes>) {
  useEffect(
    () =>
      onLink((link) => {
        if (selectLoggedIn(store.getState())) return;
        const state = screensOfLink(link);
        const action = state && getActionFromState(state, deepLinksConfig);
        if (action) navigation.dispatch(action);
      }),
    [navigation],
  );
}
