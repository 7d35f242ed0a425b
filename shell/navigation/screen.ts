import type { ComponentType } from 'react';

import { lateScreen } from './lateScreen';
import { loadedScreen, type RouteName, type ScreenProps, type Settings } from './routes';

/** Registers a screen that stands in a file of its own, under the route's name. Its code is loaded when it first opens. */
export const screen = <Name extends RouteName>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<ScreenProps<Name>>>>,
  ...settings: Settings<Name>
) =>
  loadedScreen(
    name,
    lateScreen<ScreenProps<Name>>(() => load().then((file) => file[name])),
    ...settings,
  );
