import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect } from 'react';

import { selectContext, setUserContext, store, type UserContext } from '@/core/store';

import type { Routes } from './routes';

let keepOfHome: (() => void) | undefined;

/** Selects for the screen that opens next, or leaves that to a picker. The one in front keeps its own choice. */
export function chooseForNext(context?: UserContext) {
  keepOfHome?.();
  if (context) store.dispatch(setUserContext(context));
}

/**
 * The areas of the home screen act on what was chosen last. What was chosen only for a screen above them is gone with it,
 * unless the customer was sent on from there to an area.
 */
export function useHomeChoice(isHome: boolean) {
  const navigation = useNavigation<NavigationProp<Routes>>();
  useEffect(() => {
    if (!isHome) return;
    let left: { context: UserContext; area: unknown } | undefined;
    const getArea = () => {
      const { state } =
        navigation.getState().routes.find(({ name }) => name === 'AuthenticatedHomeView') ?? {};
      return state?.routes[state.index ?? 0];
    };
    keepOfHome = () => {
      if (navigation.isFocused()) left = { context: selectContext(store.getState()), area: getArea() };
    };
    const stop = navigation.addListener('focus', () => {
      const before = left;
      left = undefined;
      if (!before || before.area !== getArea()) return;
      // The areas hear of their return, too, and may choose where they find nothing of theirs: this comes after.
      queueMicrotask(() => store.dispatch(setUserContext(before.context)));
    });
    return () => {
      keepOfHome = undefined;
      stop();
    };
  }, [navigation, isHome]);
}
