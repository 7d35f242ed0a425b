import type { ReactNode } from 'react';

/** On a phone the no-break spaces of a text do all that is needed. */
export const setUnbroken = (text: string): ReactNode => text;
