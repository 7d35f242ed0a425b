import type { ReactNode } from 'react';

/** No line ends in the first letter of "e-mail". */
export const wholeWords = (text: string): ReactNode => text.replace(/(?<![^\s(])[^\s(]-/g, '$&\u2060');
