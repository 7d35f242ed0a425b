import { Circle, Path, Rect } from 'react-native-svg';

import { colorValues } from '../theme';
import { ExtendedSVGIcon, type IconProps } from './ExtendedSVGIcon';

/** The mark of the payment scheme: its colours are its own in every theme. */
export const BlikIcon = (props: IconProps) => (
  <ExtendedSVGIcon {...props} viewBox="0 0 36 36" width={36} height={36} size={undefined}>
    <Rect
      x={0.5}
      y={0.5}
      width={35}
      height={35}
      rx={3.5}
      fill={colorValues.backgroundBlack}
      stroke="#696969"
    />
    <Circle cx={18} cy={11.5} r={3.5} fill="#E42F08" />
    <Path
      d="M6.5 19.5v8h2.7a2.1 2.1 0 0 0 0-4.2H6.5M6.5 19.5h2.3a1.9 1.9 0 0 1 0 3.8M14.5 19.5v8h4M22 19.5v8M26 19.5v8M30.5 19.5l-4.5 4.2 4.5 3.8"
      fill="none"
      stroke={colorValues.white}
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </ExtendedSVGIcon>
);
