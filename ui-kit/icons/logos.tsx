import { useTranslation } from 'react-i18next';

import { base, createIcon, fillOr, fixed, type Paint } from './createIcon';
import type { IconProps } from './ExtendedSVGIcon';
import { signPath, tvSignPath } from './logoPaths';

const brand = fillOr('contrastGreen');
const sign = (paint: Paint, x: number, y: number, scale: number) => ({
  d: signPath,
  paint,
  at: [x, y, scale] as const,
});
const tvSign = (paint: Paint, scale: number) => ({ d: tvSignPath, paint, at: [0, 0, scale] as const });

export const TarvikHorizontalIcon = createIcon({
  viewBox: '0 0 190 55',
  shapes: [sign(brand, 135, 0, 55 / 32)],
});
export const TarvikIcon = createIcon({ viewBox: '0 0 111 32', shapes: [sign(brand, 79, 0, 1)] });
export const TarvikVerticalIcon = createIcon({
  viewBox: '0 0 122 181',
  fixedFill: 'contrastGreen',
  shapes: [sign(base, 0, 0, 122 / 32)],
});
export const TarvikNoCopyIcon = createIcon({
  viewBox: '0 0 250 250',
  fixedFill: 'contrastGreen',
  shapes: [sign(base, 0, 0, 250 / 32)],
});
export const RuvudOruNoCopyIcon = createIcon({ viewBox: '0 0 32 32', shapes: [tvSign(fixed('warning'), 1)] });
const RuvudOru = createIcon({ viewBox: '0 0 36 36', shapes: [tvSign(fillOr('foreground'), 36 / 32)] });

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
