/*
 * Draws the logos from three shared paths, a word and two signs, each placed by an offset and a
 * scale instead of having outlines of its own. Most results are plain `createIcon` components; one
 * is wrapped so that it can read its label from the translations.
 */
import { useTranslation } from '@/core/i18n';

import { createIcon } from './createIcon';
import type { IconProps } from './ExtendedSVGIcon';
import { signPath, tvSignPath, wordPath } from './logoPaths';
import { colorOr, fillOr, fixed, type Paint } from './paint';

const base = colorOr('foreground');
const brand = fillOr('contrastGreen');
const shape = (d: string, paint: Paint, x: number, y: number, scale: number) =>
  ({ d, paint, at: [x, y, scale] }) as const;

/** The word and, to its right, the sign; drawn for a width of 190. */
const horizontal = (scale: number) => [
  shape(wordPath, brand, 1 * scale, 43 * scale, 1.02 * scale),
  shape(signPath, brand, 136 * scale, -0.2 * scale, 1.73 * scale),
];

export const TarvikHorizontalIcon = createIcon({ viewBox: '0 0 190 55', shapes: horizontal(1) });
/**
 * The wide logo shrunk by 111 / 190, about 0.584: offsets and scales shrink together, so the word
 * and the sign keep their distance, and the height of 55 becomes about 32.
 */
export const TarvikIcon = createIcon({ viewBox: '0 0 111 32', shapes: horizontal(111 / 190) });
export const TarvikVerticalIcon = createIcon({
  viewBox: '0 0 122 181',
  fixedFill: 'contrastGreen',
  shapes: [shape(signPath, base, -5, -5, 4.125), shape(wordPath, base, 0, 179, 0.985)],
});
export const TarvikNoCopyIcon = createIcon({
  viewBox: '0 0 250 250',
  fixedFill: 'contrastGreen',
  shapes: [shape(signPath, base, -11, -11, 8.5)],
});
export const RuvudOruNoCopyIcon = createIcon({
  viewBox: '0 0 32 32',
  shapes: [shape(tvSignPath, fixed('warning'), 0, 0, 1)],
});
/**
 * The sign's square of 32 grows by 1.125 to fill 36.
 */
const RuvudOru = createIcon({
  viewBox: '0 0 36 36',
  shapes: [shape(tvSignPath, fillOr('foreground'), 0, 0, 36 / 32)],
});

/**
 * The label follows the spread, so it replaces an `accessibilityLabel` given by the caller.
 */
export function RuvudOruIcon(props: IconProps) {
  const { t } = useTranslation('accessible');
  return <RuvudOru {...props} accessibilityLabel={t('LogoSevraBox')} />;
}

export {
  TarvikHorizontalIcon as LogoHorizontalIcon,
  TarvikVerticalIcon as LogoVerticalIcon,
  TarvikNoCopyIcon as LogoNoCopyIcon,
  RuvudOruNoCopyIcon as LogoSevraBoxNoCopyIcon,
};
