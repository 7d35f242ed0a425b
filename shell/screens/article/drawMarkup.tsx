/*
 * Turns the runs of `readMarkup` into children for a surrounding `Typography`. Plain runs stay
 * bare strings and inherit its look. Italic and underlined runs repeat `style` with their own look
 * last, so that it wins; bold runs take neither `style` nor `variant`.
 */
import { fontFamilyBold, Typography, type TypographyProps } from '@/ui-kit';

import { readMarkup } from './readMarkup';

const looks = {
  b: { fontFamily: fontFamilyBold },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
} as const;

/** The runs of a text, to stand inside a `Typography` of the same look. */
export const drawMarkup = (
  text: string,
  style?: TypographyProps['style'],
  variant: TypographyProps['variant'] = 'bodyMedium1',
) =>
  readMarkup(text).map((run, position) =>
    run.tag ? (
      <Typography
        key={position}
        variant={run.tag === 'b' ? 'bodyMedium1' : variant}
        style={run.tag === 'b' ? looks.b : [style, looks[run.tag]]}
      >
        {run.text}
      </Typography>
    ) : (
      run.text
    ),
  );
