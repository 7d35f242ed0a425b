import type { ComponentType } from 'react';

import { lateScreen } from './lateScreen';
import { loadedScreen, type RouteName, type ScreenProps } from './routes';

type Options<Name extends RouteName> = Parameters<typeof loadedScreen<Name>>[2];
type InitialParams<Name extends RouteName> = Parameters<typeof loadedScreen<Name>>[3];

/** Registers a screen that stands in a file of its own, under the route's name. Its code is loaded when it first opens. */
export const screen = <Name extends RouteName>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<ScreenProps<Name>>>>,
  options?: Options<Name>,
  initialParams?: InitialParams<Name>,
) =>
  loadedScreen(
    name,
    lateScreen<ScreenProps<Name>>(() => load().then((file) => file[name])),
    options,
    initialParams,
  );
