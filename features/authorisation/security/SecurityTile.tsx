import type { ReactNode } from 'react';

import { Column, Tile, Typography } from '@/ui-kit';

interface SecurityTileProps {
  icon: ReactNode;
  title: string;
  /** What is set now. */
  value?: string;
  onPress?: () => void;
  /** Stands at the end of a row that cannot be pressed itself, and says the title to the screen reader. */
  control?: ReactNode;
}

/** One setting, or the way to more. */
export const SecurityTile = ({ icon, title, value, onPress, control }: SecurityTileProps) => (
  <Tile skipRadius>
    <Tile.Header leftIcon={icon} onPress={onPress} tileActionComponent={control} alignItems="center">
      <Column flex={1} importantForAccessibility={control ? 'no-hide-descendants' : 'auto'}>
        <Typography variant="bodyMedium2">{title}</Typography>
        {value ? <Typography variant="bodyMedium1">{value}</Typography> : null}
      </Column>
    </Tile.Header>
  </Tile>
);
