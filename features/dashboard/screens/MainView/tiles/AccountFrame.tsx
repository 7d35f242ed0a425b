import { Fragment, type ReactElement, type ReactNode } from 'react';

import { Separator, Tile, type BoxProps } from '@/ui-kit';

import type { AccountPart } from '../getDashboardRows';

interface AccountFrameProps extends Pick<BoxProps, 'onLayout'> {
  part: AccountPart;
  /** What the account holds; lines stand between them. */
  entries: ReactElement[];
  /** Keeps the place of what the frame held before. */
  height?: number;
  /** What draws its own line, if it has anything to show. */
  children?: ReactNode;
}

/** The frame of an account. It stays open where another part of the same account follows. */
export function AccountFrame({
  part: { start, end },
  entries,
  height,
  onLayout,
  children,
}: AccountFrameProps) {
  const isFirst = start === 0;
  const isLast = end === undefined;
  return (
    <Tile.Group
      skipSeparator
      borderRadius={isFirst && isLast ? 4 : 0}
      borderTopWidth={isFirst ? 2 : 0}
      borderBottomWidth={isLast ? 2 : 0}
      marginBottom={isLast ? 16 : 0}
      height={height}
      overflow={height === undefined ? undefined : 'hidden'}
      onLayout={onLayout}
    >
      {entries.map((entry, position) => (
        <Fragment key={entry.key}>
          {start + position > 0 && <Separator />}
          {entry}
        </Fragment>
      ))}
      {children}
    </Tile.Group>
  );
}
