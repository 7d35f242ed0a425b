/*
 * Draws the action of an information tile in one of two forms, chosen by `buttonIcon` alone. Both
 * call the same `onPress`, but `isLoading` reaches only the button, so a link shows no progress.
 */
import type { ReactNode } from 'react';

import { useReTheme, type InformationTileTokens } from '../../../theme';
import { InformationButton, LinkButton, Row, Typography } from '../../foundation';
import { Glyph } from '../Glyph';

interface InformationActionProps {
  title: string;
  /**
   * The button falls back to the title when this is absent; the link receives it as it is,
   * undefined included.
   */
  accessibilityLabel?: string;
  buttonIcon?: ReactNode;
  /** What the button has started is under way. */
  isLoading?: boolean;
  onPress?: () => void;
  theme: InformationTileTokens;
}

/** The action inside an information tile: a button when it has an icon, a link otherwise. */
export function InformationAction({
  title,
  accessibilityLabel,
  buttonIcon,
  isLoading,
  onPress,
  theme,
}: InformationActionProps) {
  // The two forms take their colours from different places: the button from the app's theme, the
  // link and its chevron from the tile's theme, which the caller may have replaced.
  const { InformationButton: button } = useReTheme().components;
  const { color } = theme._typography;
  return (
    <Row marginTop={15} marginBottom={2} alignItems="center" gap={4}>
      {buttonIcon ? (
        <InformationButton
          flex={1}
          isLoading={isLoading}
          onPress={onPress}
          accessibilityLabel={accessibilityLabel ?? title}
        >
          <Row alignItems="center" justifyContent="center" gap={8}>
            <Typography variant="bodyLarge2" color={button.color} textAlign="center" flexShrink={1}>
              {title}
            </Typography>
            {buttonIcon}
          </Row>
        </InformationButton>
      ) : (
        <>
          <LinkButton
            hideIcon
            color={color}
            onPress={onPress}
            accessibilityLabel={accessibilityLabel}
            flexShrink={1}
          >
            {title}
          </LinkButton>
          <Glyph name="chevronRight" size={12} color={color} />
        </>
      )}
    </Row>
  );
}
