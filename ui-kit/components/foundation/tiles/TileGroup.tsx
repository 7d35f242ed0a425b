/*
 * Stacks rows in a frame and puts a line after each row that is present, save at the last
 * position. `memo` helps only while the children keep their identity.
 */
import { Children, memo, type ReactNode } from 'react';

import { useReTheme } from '../../../theme';
import { Box, type BoxProps } from '../Box';
import { Separator } from './Separator';

export interface TileGroupProps extends BoxProps {
  /**
   * Takes away the border's width; the rounded corners stay.
   */
  skipRadius?: boolean;
  skipSeparator?: boolean;
}

/**
 * Zero and an empty string count as present.
 */
const isPresent = (row: ReactNode) => row !== null && row !== undefined && typeof row !== 'boolean';

/** A framed stack with lines between its rows. */
export const TileGroup = memo(function TileGroup({
  skipRadius = false,
  skipSeparator = false,
  children,
  ...props
}: TileGroupProps) {
  const { Tile } = useReTheme().components;
  // Absent children are counted too, as `Children.map` numbers them: for 'a', 'b', null the last
  // position is 2, and 'b' at 1 gets a line.
  const last = Children.count(children) - 1;
  return (
    <Box borderWidth={skipRadius ? 0 : 2} borderColor={Tile.Group.border} borderRadius={4} {...props}>
      {Children.map(children, (row, position) => (
        <>
          {row}
          {!skipSeparator && isPresent(row) && position < last && <Separator />}
        </>
      ))}
    </Box>
  );
});
