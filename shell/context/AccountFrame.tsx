import { Fragment, type ReactElement, type ReactNode } from 'react';

import { Separator, Tile } from '@/ui-kit';

import type { AccountPart } from './accountParts';

interface AccountFrameProps {
  part: Pick<AccountPart, 'isFirst' | 'isLast'>;
  /** What the account holds; lines stand between them. */
  entries: ReactElement[];
  /** What draws its own line, if it has anything to show. */
  children?: ReactNode;
}

/** The frame of an account. It stays open where another part of the same account follows. */
export function AccountFrame({ part: { isFirst, isLast }, entries, children }: AccountFrameProps) {
  const top = isFirst ? 4 : 0;
  const bottom = isLast ? 4 : 0;
  return (
    <Tile.Group
      skipSeparator
      borderTopLeftRadius={top}
      borderTopRightRadius={top}
      borderBottomLeftRadius={bottom}
      borderBottomRightRadius={bottom}
      borderTopWidth={isFirst ? 2 : 0}
      borderBottomWidth={isLast ? 2 : 0}
      marginBottom={isLast ? 16 : 0}
    >
      {entries.map((entry, position) => (
        <Fragment key={entry.key}>
          {!(isFirst && position === 0) && <Separator />}
          {entry}
        </Fragment>
      ))}
      {children}
    </Tile.Group>
  );
}
