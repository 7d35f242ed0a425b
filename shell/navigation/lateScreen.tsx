import { lazy, useReducer, type ComponentType, type ReactNode } from 'react';

import { LoadFailed } from '../screens/LoadFailed';

export type LateScreen<Props> = ((props: Props) => ReactNode) & {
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
  // Kept outside the component, whose state does not outlive a first drawing that has to wait.
  let Loaded: ComponentType<Props> | undefined;
  let Waiting: ComponentType<Props> | undefined;
  let hasFailed = false;

  const preload = () =>
    load().then(
      (component) => {
        Loaded = component;
      },
      () => undefined,
    );
  const wait = () =>
    lazy(async () => {
      await preload();
      hasFailed = !Loaded;
      return { default: Screen };
    });

  function Screen(props: Props) {
    const [, drawAgain] = useReducer((count: number) => count + 1, 0);
    const retry = () => {
      hasFailed = false;
      Waiting = undefined;
      drawAgain();
    };
    if (Loaded) return <Loaded {...props} />;
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    Waiting ??= wait();
    return <Waiting {...props} />;
  }

  return Object.assign(Screen, { preload });
}
