import { useLayoutEffect, useState, type ComponentType, type ReactNode } from 'react';

import { LoadProblem } from './LoadProblem';

export type LatePart<Props> = ((props: Props) => ReactNode) & {
  /** Loads the code ahead of the first drawing, and tells whether it has come. */
  preload: () => Promise<boolean>;
};

/**
 * A part whose code is loaded when it is first drawn; until then its place is kept. Code that does not arrive (a lost
 * connection in a browser) can be asked for again, while all around it stays.
 *
 * Not with React's `lazy`: what waits in a `Suspense` is shown 300 ms after its skeleton at the soonest, also where the
 * code is there at once.
 */
export function latePart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType<Props>,
  Failed: ComponentType<{ onRetry: () => void }> = LoadProblem,
): LatePart<Props> {
  let loaded: ComponentType<Props> | undefined;
  let coming: Promise<boolean> | undefined;
  const preload = () =>
    (coming ??= load().then(
      (component) => {
        loaded = component;
        return true;
      },
      () => {
        coming = undefined;
        return false;
      },
    ));

  function Part(props: Props) {
    const [Shown, setShown] = useState(() => {
      // Before the skeleton is drawn: the code is under way meanwhile.
      void preload();
      return loaded;
    });
    const [hasFailed, setFailed] = useState(false);
    useLayoutEffect(() => {
      if (Shown || hasFailed) return;
      if (loaded) setShown(() => loaded);
      else void preload().then((hasCome) => (hasCome ? setShown(() => loaded) : setFailed(true)));
    }, [Shown, hasFailed]);

    if (Shown) return <Shown {...props} />;
    return hasFailed ? <Failed onRetry={() => setFailed(false)} /> : <Waiting {...props} />;
  }

  return Object.assign(Part, { preload });
}
