import type { ReactNode } from 'react';

const NO_BREAK = '\u00a0';

const join = (text: string) =>
  text
    // No line ends with a word of one letter.
    .replace(/(^|[\s(„])((?:[aiouwz] )+)/gi, (_all, before: string, words: string) => {
      return before + words.replaceAll(' ', NO_BREAK);
    })
    // A phone number is one word, and a number stays with what it counts.
    .replace(/(^|[^\d*])([\d*]{3}) ([\d*]{3}) ([\d*]{3})(?![\d*])/g, `$1$2${NO_BREAK}$3${NO_BREAK}$4`)
    .replace(/(\d) (?=[a-ząćęłńóśźż])/g, `$1${NO_BREAK}`)
    // Nor does a single character stand alone on the last line.
    .replace(/ (?=\S$)/, NO_BREAK);

/** Sets a text the way Polish is printed: its lines break only where a reader may pause. What is shorter has one line. */
export function keepTogether(children: ReactNode): ReactNode {
  if (typeof children === 'string') return children.length > 10 ? join(children) : children;
  return Array.isArray(children) ? children.map((child: ReactNode) => keepTogether(child)) : children;
}
