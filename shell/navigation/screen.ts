import type { ComponentType } from 'react';

import { lateScreen } from './lateScreen';
import { loadedScreen, type RouteName, type ScreenProps, type Settings } from './routes';

const ahead = new Map<RouteName, () => Promise<unknown>>();

/**
 * Registers a screen that stands in a file of its own, under the route's name. Its code is loaded when it first opens, and
 * with it that of its results: in a browser the connection may go with the answer.
 */
export const screen = <Name extends RouteName>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<ScreenProps<Name>>>>,
  ...settings: Settings<Name>
) => {
  // What does not come ahead is asked for again when it opens.
  ahead.set(name, () => load().catch(() => undefined));
  const loadWithResults = () => {
    settings[0]?.results?.forEach((result) => void ahead.get(result)?.());
    return load().then((file) => file[name]);
  };
  return loadedScreen(name, lateScreen<ScreenProps<Name>>(loadWithResults), ...settings);
};
