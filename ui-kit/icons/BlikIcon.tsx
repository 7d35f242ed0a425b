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
    <Circle cx={14} cy={11} r={2.5} fill="#E42F08" />
    <Path
      d="M7 10v14M7 21a3 3 0 1 0 6 0 3 3 0 1 0-6 0M17 10v14M21.5 16v8M26 10v14M31 16l-4.500 4 4.500 4"
      fill="none"
      stroke={colorValues.white}
      strokeWidth={2}
    />
  </ExtendedSVGIcon>
);
