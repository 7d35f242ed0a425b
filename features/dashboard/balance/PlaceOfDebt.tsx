import type { ReactNode } from 'react';

import { Box, Column, PrimaryButton, Tile, Typography } from '@/ui-kit';

/**
 * As much room as a debt and its button take, whatever stands in it: the numbers below are pressed at once, and do not
 * move when the balance comes.
 */
export const PlaceOfDebt = ({ children }: { children: ReactNode }) => (
  <Box>
    <Box opacity={0} importantForAccessibility="no-hide-descendants">
      <Tile>
        <Tile.Header>
          <Column gap={4}>
            <Typography variant="headline4"> </Typography>
            <Typography variant="hintText1"> </Typography>
          </Column>
        </Tile.Header>
      </Tile>
      <PrimaryButton marginTop={16} disabled>
        {' '}
      </PrimaryButton>
    </Box>
    <Column position="absolute" top={0} right={0} bottom={0} left={0}>
      {children}
    </Column>
  </Box>
);
