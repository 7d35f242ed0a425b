import { Trans } from '@/core/i18n';
import { Box, Typography } from '@/ui-kit';

/** Warns that a subscription could not be charged. */
export const GracePeriodTile = () => (
  <Box padding={16} borderRadius={4} backgroundColor="redOne">
    <Typography variant="bodyMedium1" color="darkBlue">
      <Trans
        i18nKey="GracePeriod"
        components={[
          <Typography key="what" variant="bodyMedium2" color="darkBlue" />,
          <Typography key="next" variant="bodyMedium1" color="darkBlue" />,
        ]}
      />
    </Typography>
  </Box>
);
