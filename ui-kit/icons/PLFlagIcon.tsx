/*
 * Draws a white-over-red flag in a grey frame; the shapes carry their own colours, so neither the
 * theme nor the caller's `fill` changes them.
 */
import { Path, Rect } from 'react-native-svg';

import { ExtendedSVGIcon, type IconProps } from './ExtendedSVGIcon';

export const PLFlagIcon = (props: IconProps) => (
  <ExtendedSVGIcon width={24} height={24} {...props} viewBox="0 0 24 24">
    <Path d="M2 12V7a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v5z" fill="#FFFFFF" />
    <Path d="M2 12h20v5a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2z" fill="#DC143C" />
    <Rect x={1.5} y={4.5} width={21} height={15} rx={2.5} fill="none" stroke="#7b919e" strokeWidth={1} />
  </ExtendedSVGIcon>
);
