import { lazy, useState, type ComponentType, type LazyExoticComponent } from 'react';

import { LoadFailed } from '../screens/LoadFailed';

export type LateScreen<Props> = ComponentType<Props> & {
  /** Loads the screen's code ahead of the press that opens it. */
  preload: () => Promise<void>;
};

/**
 * A screen whose code is loaded when it first opens. Until then the navigator shows a skeleton; code that cannot be
 * loaded (a lost connection in a browser) can be asked for again.
 */
export function lateScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LateScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const keep = (component: ComponentType<Props>) => {
    loaded = component;
    return { default: component };
  };

  function Screen(props: Props) {
    const attempt = (): LazyExoticComponent<ComponentType<Props>> =>
      lazy(() =>
        load().then(keep, () => ({ default: () => <LoadFailed onRetry={() => setWaiting(attempt)} /> })),
      );
    const [Waiting, setWaiting] = useState(attempt);
    const Shown = loaded ?? Waiting;
    return <Shown {...props} />;
  }

  return Object.assign(Screen, {
    preload: () =>
      load()
        .then(keep, () => undefined)
        .then(() => undefined),
  });
}
