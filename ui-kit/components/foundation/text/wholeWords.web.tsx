import type { ReactNode } from 'react';

const whole = { whiteSpace: 'nowrap' } as const;

/** No line ends in the first letter of "e-mail". A sign that joins them would hide the word from a search in the page. */
export const wholeWords = (text: string): ReactNode =>
  text.split(/((?<![^\s(])[^\s(]-\S+)/).map((part, index) =>
    index % 2 === 0 ? (
      part
    ) : (
      <span key={index} style={whole}>
        {part}
      </span>
    ),
  );
