/*
 * Puts a header and a body into one frame. The tile searches its children for the two parts, takes
 * over their props and draws them itself, so their order in the caller's code does not matter.
 */
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';

import { useReTheme } from '../../../theme';
import { Box, type BoxProps } from '../Box';
import { Separator } from './Separator';
import { TileGroup } from './TileGroup';
import { TileHeader, type TileHeaderProps } from './TileHeader';

export interface TileProps extends BoxProps {
  /**
   * Changes only the colour of the frame, so it shows nothing when `skipRadius` is set.
   */
  invalid?: boolean;
  /** Removes the whole frame. */
  skipRadius?: boolean;
  skipSeparator?: boolean;
}

/**
 * Also the mark by which a tile recognises its body.
 */
const TileBody = (props: BoxProps) => <Box marginVertical={16} {...props} />;

/**
 * Compares the component itself, so a part wrapped in a fragment or in another component is not
 * found.
 */
const firstOf = <Props,>(children: ReactNode, type: (props: Props) => ReactNode) =>
  Children.toArray(children).find(
    (child): child is ReactElement<Props> => isValidElement(child) && child.type === type,
  );

/** A framed header and, under a line, a body: it draws its first `Tile.Header` and `Tile.Body` and nothing else. */
export function Tile({
  invalid = false,
  skipRadius = false,
  skipSeparator = false,
  children,
  ...props
}: TileProps) {
  const { Tile: tokens } = useReTheme().components;
  const header = firstOf<TileHeaderProps>(children, TileHeader);
  const body = firstOf<BoxProps>(children, TileBody);
  const frame: BoxProps = skipRadius
    ? {}
    : { borderRadius: 4, borderWidth: 2, borderColor: invalid ? tokens.error : tokens.border };

  // Props of a part follow the tile's padding and can replace it, as the tile's own props can
  // replace the frame. The line depends on the body alone.
  return (
    <Box {...frame} {...props}>
      {header && <TileHeader paddingHorizontal={16} {...header.props} />}
      {body && !skipSeparator && <Separator marginHorizontal={16} backgroundColor={tokens.separator} />}
      {body && <TileBody paddingHorizontal={16} {...body.props} />}
    </Box>
  );
}

// These must be the very functions that the tile searches for, or it would draw neither part.
Tile.Header = TileHeader;
Tile.Body = TileBody;
Tile.Group = TileGroup;
