import type { PropsWithChildren } from 'react';

export type ActivityAreaProps = PropsWithChildren<{
  /** Called often: on each touch, on each of its moves, and as the keyboard comes and goes. */
  onActivity: () => void;
}>;
