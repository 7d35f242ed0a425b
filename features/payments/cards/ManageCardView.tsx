/*
 * Lists the prepaid numbers that the customer may use, with a card tile for each that loads its
 * own card. The tiles lead on to adding or removing a card and may open the result screen when
 * such an operation ends.
 */
import { useAccounts } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ScrollContainer, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { MsisdnCardTile } from './MsisdnCardTile';

/**
 * Kept outside the component so that useAccounts gets the same array on every render.
 */
const types = [AccountType.PREPAID];

/** The prepaid numbers with their payment cards. */
export function ManageCardView() {
  const { t } = useTranslation('ManageCardView');
  const { authorizedMsisdns } = useAccounts(types);
  return (
    <ScrollContainer noScroll>
      <LongList
        data={authorizedMsisdns}
        keyExtractor={(msisdn) => msisdn}
        renderItem={({ item }) => <MsisdnCardTile msisdn={item} enabled navigation="ADD_OR_REMOVE" />}
        ListHeaderComponent={
          <>
            <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
            <Typography variant="bodyMedium1" marginBottom={24}>
              {t('Description')}
            </Typography>
          </>
        }
      />
    </ScrollContainer>
  );
}
