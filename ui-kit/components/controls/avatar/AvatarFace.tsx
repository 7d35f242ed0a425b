import { memo } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

import { colorValues, useAppTheme } from '../../../theme';
import { placeCell } from './pattern';

interface AvatarFaceProps {
  /** None draws the plain disc. */
  pattern?: number[];
  highlighted?: boolean;
}

const square = (cell: number) => {
  const { row, column } = placeCell(cell);
  return `M${4 * column + 8} ${4 * row + 8}h4v4h-4z`;
};

export const AvatarFace = memo(function AvatarFace({ pattern = [], highlighted = true }: AvatarFaceProps) {
  const { isDark } = useAppTheme();
  const disc = highlighted ? (isDark ? 'greenOne' : 'darkBlue') : 'dividerLight';
  return (
    <Svg width={36} height={36} viewBox="0 0 36 36">
      <Circle cx={18} cy={18} r={18} fill={colorValues[disc]} />
      <Path d={pattern.map(square).join('')} fill={colorValues[isDark ? 'darkBlue' : 'greenOne']} />
    </Svg>
  );
});
