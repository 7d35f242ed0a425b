import type { PropsWithChildren, ReactNode } from 'react';

/** A browser keeps its keyboard and the page apart by itself. */
export const KeyboardSpace = ({ children }: PropsWithChildren): ReactNode => children;
