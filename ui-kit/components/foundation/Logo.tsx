/*
 * Picks the icon and its spoken name by variant and draws it in the theme's colour. The box around
 * it is either one image with a name or hidden from screen readers with all it holds.
 */
import { memo } from 'react';

import type { IconProps } from '../../icons';
import { useReTheme } from '../../theme';
import { accessibleGroup } from './accessibleGroup';
import { Box } from './Box';
import { useLogoVariant, type LogoVariant } from './logoVariants';

export interface LogoProps extends IconProps {
  variant?: LogoVariant;
  /** For a logo that only decorates. */
  skipAccessible?: boolean;
}

export const Logo = memo(function Logo({ variant, skipAccessible = false, ...props }: LogoProps) {
  const { icon: Icon, accessibilityLabel } = useLogoVariant(variant);
  const { color } = useReTheme().components.Logo;
  // `fill` stands before the props, so a caller's own colour wins.
  return (
    <Box
      {...(skipAccessible
        ? { importantForAccessibility: 'no-hide-descendants' }
        : { ...accessibleGroup, accessibilityRole: 'image', accessibilityLabel })}
    >
      <Icon fill={color} {...props} />
    </Box>
  );
});
