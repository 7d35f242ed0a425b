import { lazy, Suspense, useState, type ComponentType, type ReactNode } from 'react';

import { loadTexts } from '@/core/i18n';

import { LoadFailed } from '../screens/LoadFailed';
import { ScreenSkeleton } from '../screens/ScreenSkeleton';

export type LateScreen<Props> = ((props: Props) => ReactNode) & {
  /** Loads the screen's code ahead of the press that opens it, and tells whether it has come. */
  preload: () => Promise<boolean>;
};

/**
 * A screen whose code is loaded when it first opens; a skeleton answers the press until then. Code that cannot be
 * loaded (a lost connection in a browser) can be asked for again. A part of a screen comes with a skeleton of its own.
 */
export function lateScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Skeleton: ComponentType = ScreenSkeleton,
): LateScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const loadAll = async () => {
    const [component] = await Promise.all([load(), loadTexts()]);
    return component;
  };
  const keep = (component: ComponentType<Props>) => {
    loaded = component;
    return { default: component };
  };
  const attempt = (onRetry: () => void) =>
    lazy(() => loadAll().then(keep, () => ({ default: () => <LoadFailed onRetry={onRetry} /> })));

  function Screen(props: Props) {
    const [Shown, setShown] = useState<ComponentType<Props>>(() => loaded ?? attempt(retry));
    function retry() {
      setShown(() => attempt(retry));
    }
    return (
      <Suspense fallback={<Skeleton />}>
        <Shown {...props} />
      </Suspense>
    );
  }

  return Object.assign(Screen, {
    preload: () =>
      loadAll()
        .then(keep)
        .then(
          () => true,
          () => false,
        ),
  });
}
