/*
 * Shows a heading over a tile with the name and description of a plan. A missing or empty text
 * leaves out its line, so the tile also renders for a plan that is not known.
 */
import { accessibleGroup, Box, Column, Tile, Typography } from '@/ui-kit';

interface TariffPlanTileProps {
  title: string;
  name?: string;
  description?: string;
}

/** One of the two plans of a change. */
export const TariffPlanTile = ({ title, name, description }: TariffPlanTileProps) => (
  <Box marginBottom={24} {...accessibleGroup}>
    <Typography variant="bodyMedium2" marginBottom={8}>
      {title}
    </Typography>
    <Tile>
      <Tile.Header>
        <Column flex={1} gap={4}>
          {name ? <Typography variant="bodyMedium2">{name}</Typography> : null}
          {description ? <Typography variant="bodyMedium1">{description}</Typography> : null}
        </Column>
      </Tile.Header>
    </Tile>
  </Box>
);
