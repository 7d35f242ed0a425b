import Svg, { Path } from 'react-native-svg';

import { glyphs } from '../../icons/glyphs';
import { colorValues, type ColorName } from '../../theme';

interface GlyphProps {
  name: 'open' | 'search' | 'eye' | 'eyeOff' | 'chevronRight' | 'chevronUp' | 'chevronDown';
  size: number;
  color: ColorName;
}

/** A small sign inside a control. It never speaks: the control around it has the name. */
export const Glyph = ({ name, size, color }: GlyphProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" style={{ flexShrink: 0 }} aria-hidden>
    <Path
      d={glyphs[name]}
      fill="none"
      stroke={colorValues[color]}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
