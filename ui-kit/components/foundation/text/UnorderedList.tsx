/*
 * Draws children as a list with a bullet before each. The list unwraps every child and sets its
 * content into a new item, so an element passed in gives only its children: its type and its other
 * props are lost, and the look comes from the list. An item can also stand alone.
 */
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { TextVariant } from '../../../theme';
import { Box, Row, type BoxProps } from '../Box';
import { Typography } from './Typography';

/**
 * The list passes these on even when they are undefined, and the defaults of the item then apply.
 */
interface ItemLook {
  dot?: string;
  textVariant?: TextVariant;
  textStyle?: StyleProp<TextStyle>;
}

export interface UnorderedListItemProps extends ItemLook {
  children?: ReactNode;
  marginBottom?: number;
}

export function UnorderedListItem({
  children,
  dot = '•',
  textVariant = 'bodyMedium1',
  textStyle,
  marginBottom,
}: UnorderedListItemProps) {
  // The bullet is marked as hidden from a screen reader. The box beside it takes the remaining
  // width, so further lines of a long text start under the first word and not under the bullet.
  return (
    <Row marginBottom={marginBottom}>
      <Typography variant={textVariant} style={textStyle} importantForAccessibility="no-hide-descendants">
        {dot}
      </Typography>
      <Box flex={1} paddingLeft={5}>
        <Typography variant={textVariant} style={textStyle}>
          {children}
        </Typography>
      </Box>
    </Row>
  );
}

export interface UnorderedListProps extends BoxProps, ItemLook {
  /** The gap below each item. */
  spacing?: number;
}

/**
 * An element around 'Opis' gives 'Opis', and a bare string passes unchanged.
 */
const contentOf = (entry: ReactNode) =>
  isValidElement(entry) ? (entry as ReactElement<{ children?: ReactNode }>).props.children : entry;

/** Draws each text, and each element's content, as one bulleted item. */
export function UnorderedList({
  children,
  dot,
  textVariant,
  textStyle,
  spacing,
  ...props
}: UnorderedListProps) {
  // `Children.toArray` leaves out null, undefined and booleans, so a conditional child draws no
  // empty bullet: 'a', false, 'b' make two items.
  return (
    <Box {...props}>
      {Children.toArray(children).map((entry, index) => (
        <UnorderedListItem
          key={`unordered-list-${index}`}
          dot={dot}
          textVariant={textVariant}
          textStyle={textStyle}
          marginBottom={spacing}
        >
          {contentOf(entry)}
        </UnorderedListItem>
      ))}
    </Box>
  );
}
