import { Path } from 'react-native-svg';

import { colorValues, useAppTheme } from '../theme';
import { ExtendedSVGIcon, type IconProps } from './ExtendedSVGIcon';

/** The grip of a list row that can be moved. It follows the device's colour scheme, not the theme. */
export function HamburgerMenuIcon(props: IconProps) {
  const { isDark } = useAppTheme();
  const size = props.size ? undefined : { width: 16, height: 6 };
  return (
    <ExtendedSVGIcon {...size} {...props}>
      <Path
        d="M0 .5h16M0 3h16M0 5.5h16"
        stroke={colorValues[isDark ? 'white' : 'darkBlue']}
        strokeWidth={1}
      />
    </ExtendedSVGIcon>
  );
}
