/*
 * Draws a link as a row with a touchable in it, which holds the text and, unless hidden, an icon
 * after it. Children that are text are joined and underlined; others are drawn as they come.
 * Without `onPress` a screen reader does not stop at it, unless `accessible` says otherwise.
 */
import { memo, type ReactNode } from 'react';

import { OpenUrlIcon } from '../../../icons';
import { useReTheme, type ColorName } from '../../../theme';
import { Row, type BoxProps } from '../Box';
import { textOf } from '../text/textOf';
import { TouchableOpacity } from './TouchableOpacity';
import { Typography } from '../text/Typography';

export interface LinkButtonProps extends BoxProps {
  children?: ReactNode;
  onPress?: () => void;
  hideIcon?: boolean;
  color?: ColorName;
  allowForScaling?: boolean;
}

/**
 * `memo` spares a redraw only while every prop stays the same. A plain string does, but an
 * `onPress` written inline or an element as child is new each time the parent draws.
 */
export const LinkButton = memo(function LinkButton({
  children,
  onPress,
  hideIcon = false,
  color,
  allowForScaling = true,
  accessible,
  accessibilityLabel,
  ...rowProps
}: LinkButtonProps) {
  const label = textOf(children);
  const { LinkButton: tokens } = useReTheme().components;
  return (
    <Row alignItems="center" {...rowProps}>
      <TouchableOpacity
        onPress={onPress}
        activeOpacity={0.6}
        accessible={accessible ?? Boolean(onPress)}
        accessibilityLabel={accessibilityLabel}
        style={{ flexDirection: 'row', alignItems: 'center', flexShrink: 1 }}
      >
        {label !== undefined ? (
          <Typography
            variant="bodyMedium1"
            textDecorationLine="underline"
            color={color ?? tokens.color}
            allowFontScaling={allowForScaling}
            marginRight={hideIcon ? 0 : 9}
            flexShrink={1}
          >
            {label}
          </Typography>
        ) : (
          children
        )}
        {!hideIcon && <OpenUrlIcon size={18} fill={color} />}
      </TouchableOpacity>
    </Row>
  );
});
