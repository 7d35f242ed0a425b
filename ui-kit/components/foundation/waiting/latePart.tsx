import { lazy, Suspense, useState, type ComponentType, type ReactNode } from 'react';

import { LoadProblem } from './LoadProblem';

export type LatePart<Props> = ((props: Props) => ReactNode) & {
  /** Loads the code ahead of the first drawing, and tells whether it has come. */
  preload: () => Promise<boolean>;
};

/**
 * A part whose code is loaded when it is first drawn; until then its place is kept. Code that does not arrive (a lost
 * connection in a browser) can be asked for again, while all around it stays.
 */
export function latePart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType<Props>,
  Failed: ComponentType<{ onRetry: () => void }> = LoadProblem,
): LatePart<Props> {
  let loaded: ComponentType<Props> | undefined;
  const keep = (component: ComponentType<Props>) => {
    loaded = component;
    return { default: component };
  };
  const attempt = (onRetry: () => void) =>
    lazy(() => load().then(keep, () => ({ default: () => <Failed onRetry={onRetry} /> })));

  function Part(props: Props) {
    const [Shown, setShown] = useState<ComponentType<Props>>(() => loaded ?? attempt(retry));
    function retry() {
      setShown(() => attempt(retry));
    }
    return (
      <Suspense fallback={<Waiting {...props} />}>
        <Shown {...props} />
      </Suspense>
    );
  }

  return Object.assign(Part, {
    preload: () =>
      load()
        .then(keep)
        .then(
          () => true,
          () => false,
        ),
  });
}
