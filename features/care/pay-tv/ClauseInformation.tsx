/*
 * Shows the short data clause with a link to the full one, on the linking form and the withdrawal
 * screen alike. The link only sends ExpansionClause: the machine's current state records which of
 * the two screens to return to. The short text is also quoted inside the longer sentence, hence
 * the shared title.
 */
import { useTranslation } from '@/core/i18n';
import { LinkButton, Row, Typography } from '@/ui-kit';

import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

/** What happens to the customer's data, in short. */
export function ClauseInformation() {
  const { t } = useTranslation('ClausePresentationView');
  const [, send] = useSevraboxSetupDataActor();
  const title = t('InformationClauseTextShort');
  return (
    <>
      <Typography variant="bodySmall1" marginTop={8}>
        {t('InformationClauseTextLong', { info: `"${title}"` })}
      </Typography>
      <Typography variant="bodySmall1" marginTop={16}>
        {title}
      </Typography>
      <Row marginTop={8} columnGap={4} alignItems="center" flexWrap="wrap">
        <Typography variant="bodyMedium1">{t('ExpansionClause.Title')}</Typography>
        <LinkButton
          hideIcon
          accessibilityLabel={t('ExpansionClauseLinkAccessibilityLabel')}
          onPress={() => send('ExpansionClause')}
        >
          {t('ExpansionClauseLink')}
        </LinkButton>
      </Row>
    </>
  );
}
