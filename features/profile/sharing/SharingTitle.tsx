import { Trans } from '@/core/i18n';
import { Typography } from '@/ui-kit';

/** Who can be given a number to look after. */
export const SharingTitle = () => (
  <Typography variant="bodyLarge1" accessibilityRole="header" marginBottom={24}>
    <Trans
      i18nKey="SharingTitle"
      components={[
        <Typography key="network" variant="bodyLarge2" />,
        <Typography key="account" variant="bodyLarge2" />,
      ]}
    />
  </Typography>
);
