import { useAccounts } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ScrollContainer, Typography } from '@/ui-kit';

import { MsisdnCardTile } from './MsisdnCardTile';

const types = [AccountType.PREPAID];

/** The prepaid numbers with their payment cards. */
export function ManageCardView() {
  const { t } = useTranslation('ManageCardView');
  const { authorizedMsisdns } = useAccounts(types);
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      {authorizedMsisdns.map((msisdn) => (
        <MsisdnCardTile key={msisdn} msisdn={msisdn} enabled navigation="ADD_OR_REMOVE" />
      ))}
    </ScrollContainer>
  );
}
