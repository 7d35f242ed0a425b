/*
 * Shows whose account the form signs in to, as one heading for screen readers although it is drawn
 * as two texts and a logo. The context flag picks both the account's name and the logo variant.
 */
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { Box, Logo, Row, Typography } from '@/ui-kit';

/** Names the account that the fields below belong to. */
export function AccountHeadline({ isMrnContext }: { isMrnContext: boolean }) {
  const { t } = useTranslation('SSOLoginView');
  const action = t('Headline.1.Individual');
  const account = t(isMrnContext ? 'Headline.2.Zorvo' : 'Headline.2.SevraBox');
  const headline = `${action} ${account}`;
  // The announcement adds the customer type, which the heading itself does not show.
  useTitleAnnouncement(`${headline}, ${t('SsoLoginSubtype.Individual')}`);
  return (
    <Box accessible accessibilityRole="header" accessibilityLabel={headline}>
      <Typography variant="headline2">{action}</Typography>
      <Row alignItems="center" gap={8}>
        <Logo skipAccessible variant={isMrnContext ? undefined : 'no-copy-sevraBox'} width={32} height={32} />
        <Typography variant="headline2" flexShrink={1}>
          {account}
        </Typography>
      </Row>
    </Box>
  );
}
