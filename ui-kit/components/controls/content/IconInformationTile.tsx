/*
 * Fills an information tile with an icon, a title, a content and, if asked, an action. The icon
 * stands above the text or at its left. The same `onPress` goes either to the whole tile or to the
 * action inside it, depending on `onPressTitle`.
 */
import type { ReactNode } from 'react';

import { useReTheme, type InformationTileTokens } from '../../../theme';
import { Center, Column, Row } from '../../foundation';
import { InformationAction } from './InformationAction';
import { InformationText } from './InformationText';
import { InformationTile, type InformationTileProps } from './InformationTile';

export interface IconInformationTileProps extends Omit<InformationTileProps, 'children'> {
  icon?: ReactNode;
  iconPosition?: 'top' | 'left';
  title?: string;
  content?: ReactNode;
  /** Text of the action; with it the tile itself cannot be pressed. */
  onPressTitle?: string;
  onPressAccessibilityTitle?: string;
  /** Makes the action a button across the tile. */
  buttonIcon?: ReactNode;
  /** What that button has started is under way. */
  isLoading?: boolean;
  theme?: InformationTileTokens;
}

export function IconInformationTile({
  icon,
  iconPosition = 'top',
  title,
  content,
  onPress,
  onPressTitle,
  onPressAccessibilityTitle,
  buttonIcon,
  isLoading,
  theme: ownTheme,
  ...tile
}: IconInformationTileProps) {
  const { InformationTile: standard } = useReTheme().components;
  // A theme of the caller's own reaches the text and the action only; InformationTile reads its
  // background and chevron colour from the standard tokens.
  const theme = ownTheme ?? standard;
  const isLeft = iconPosition === 'left';
  const text = <InformationText title={title} content={content} theme={theme} marginTop={isLeft ? 0 : 5} />;

  // The tile must give up `onPress` when there is an action; otherwise one pressable would sit
  // inside another, and a screen reader would meet two targets for one deed.
  return (
    <InformationTile {...tile} onPress={onPressTitle ? undefined : onPress}>
      {isLeft ? (
        <Row>
          {icon ? <Center marginRight={10}>{icon}</Center> : null}
          <Column flex={1}>{text}</Column>
        </Row>
      ) : (
        <>
          {icon}
          {text}
        </>
      )}
      {onPressTitle ? (
        <InformationAction
          title={onPressTitle}
          accessibilityLabel={onPressAccessibilityTitle}
          buttonIcon={buttonIcon}
          isLoading={isLoading}
          onPress={onPress}
          theme={theme}
        />
      ) : null}
    </InformationTile>
  );
}
