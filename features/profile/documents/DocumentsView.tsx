import { useAccounts } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadProblem, ScrollContainer, SkeletonTile, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { AccountAgreements } from './AccountAgreements';
import { OperatorDocuments } from './OperatorDocuments';

const keyOf = ({ billAccountCode }: ClientAccount) => billAccountCode;
const drawAccount = ({ item }: { item: ClientAccount }) => <AccountAgreements account={item} />;

function Heading() {
  const { t } = useTranslation('DocumentsView');
  return (
    <>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={32} marginBottom={8}>
        {t('MyAgreements')}
      </Typography>
    </>
  );
}

/** The customer's contracts, account by account, and the operator's documents. */
export function DocumentsView() {
  const { authorizedAccounts, isLoading, data, forceReload } = useAccounts();
  return (
    <ScrollContainer noScroll>
      <LongList
        data={authorizedAccounts}
        keyExtractor={keyOf}
        renderItem={drawAccount}
        ListHeaderComponent={Heading}
        ListEmptyComponent={
          isLoading ? <SkeletonTile marginBottom={16} /> : data ? null : <LoadProblem onRetry={forceReload} />
        }
        ListFooterComponent={OperatorDocuments}
      />
    </ScrollContainer>
  );
}
