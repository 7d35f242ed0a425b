import type { ReactNode } from 'react';

/** A browser has no status bar. */
export const StatusBar = (): ReactNode => null;
