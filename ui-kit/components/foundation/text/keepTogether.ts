import type { ReactNode } from 'react';

import { setUnbroken } from '@/platform/typesetting';

const NO_BREAK = '\u00a0';

/** As much as fits into one line, even of a headline. */
const ONE_LINE = 21;

const joinNumber = (text: string) =>
  text.replace(/(^|[^\d*])([\d*]{3}) ([\d*]{3}) ([\d*]{3})(?![\d*])/g, `$1$2${NO_BREAK}$3${NO_BREAK}$4`);

const joinWords = (text: string) =>
  text
    // No line ends with a word of one letter, and a number stays with what it counts.
    .replace(/(^|[\s(„])((?:[aiouwz] )+)/gi, (_all, before: string, words: string) => {
      return before + words.replaceAll(' ', NO_BREAK);
    })
    .replace(/(\d) (?=[a-ząćęłńóśźż])/g, `$1${NO_BREAK}`)
    // Nor does a single character stand alone on the last one.
    .replace(/ (?=\S$)/, NO_BREAK);

/** Sets a text the way Polish is printed: its lines break only where a reader may pause, never in a phone number. */
export function keepTogether(children: ReactNode, isPart = false): ReactNode {
  if (typeof children === 'string') {
    const text = joinNumber(children);
    return setUnbroken(isPart || text.length > ONE_LINE ? joinWords(text) : text);
  }
  return Array.isArray(children) ? children.map((child: ReactNode) => keepTogether(child, true)) : children;
}
