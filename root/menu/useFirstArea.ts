import { useState } from 'react';

import { useAppNavigation } from '@/shell/navigation';

import { areas, type Area } from './areas';

/** The area to begin with: the one in front, when the menu has changed its form with the window. */
export function useFirstArea(): Area['name'] | undefined {
  const navigation = useAppNavigation();
  const [first] = useState(() => {
    const menu = navigation.getState().routes.find(({ name }) => name === 'AuthenticatedHomeView')?.state;
    const inFront = menu?.routes[menu.index ?? 0]?.name;
    return areas.find(({ name }) => name === inFront)?.name;
  });
  return first;
}
