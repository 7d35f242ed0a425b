/*
 * Stacks its children in a frame and puts a line after each row but the last, passing over
 * children that draw nothing.
 */
import { Fragment, memo, type ReactNode } from 'react';

import { useReTheme } from '../../theme';
import { Box, type BoxProps } from './Box';
import { Separator } from './Separator';

export interface TileGroupProps extends BoxProps {
  skipRadius?: boolean;
  skipSeparator?: boolean;
}

/**
 * `condition && <Row />` leaves `false` behind, which must not get a line: a row, `false` and a
 * row give one line.
 */
const isAbsent = (child: ReactNode) => child === null || child === undefined || typeof child === 'boolean';

/** A framed stack with lines between its rows. */
export const TileGroup = memo(function TileGroup({
  skipRadius = false,
  skipSeparator = false,
  children,
  ...props
}: TileGroupProps) {
  const { Tile } = useReTheme().components;
  // A single child comes without an array. A nested array counts as one row.
  const rows = Array.isArray(children) ? (children as ReactNode[]) : [children];
  return (
    <Box borderWidth={skipRadius ? 0 : 2} borderColor={Tile.Group.border} borderRadius={4} {...props}>
      {rows.map((row, index) => (
        <Fragment key={index}>
          {row}
          {!skipSeparator && !isAbsent(row) && index < rows.length - 1 && <Separator />}
        </Fragment>
      ))}
    </Box>
  );
});
