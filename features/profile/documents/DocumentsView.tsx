/*
 * Flattens the authorized accounts into rows, one for each part from getAccountParts, and draws
 * them in a single LongList between the title and the operator's documents. Loading or failing
 * accounts show only in the list's empty slot, so the documents in the footer load on their own.
 */
import { useMemo } from 'react';

import { useAccounts } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { getAccountParts, type AccountPart } from '@/shell/context';
import { LoadProblem, ScrollContainer, SkeletonTile, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { AccountAgreements } from './AccountAgreements';
import { OperatorDocuments } from './OperatorDocuments';

interface DocumentsRow {
  account: ClientAccount;
  part: AccountPart;
}

const rowsOf = (account: ClientAccount): DocumentsRow[] =>
  getAccountParts(account, ['agreements', 'subscriptions']).map((part) => ({ account, part }));
/**
 * The start belongs in the key because parts of one account can share a kind: "1/agreements/0"
 * differs from "1/agreements/10".
 */
const keyOf = ({ account, part }: DocumentsRow) => `${account.billAccountCode}/${part.kind}/${part.start}`;
const drawRow = ({ item }: { item: DocumentsRow }) => <AccountAgreements {...item} />;

/** The customer's contracts, account by account, and the operator's documents. */
export function DocumentsView() {
  const { t } = useTranslation('DocumentsView');
  const { authorizedAccounts, isLoading, data, forceReload } = useAccounts();
  // Keeps the row objects while the accounts are the same, so the memoized AccountAgreements gets
  // equal props and needn't draw again.
  const rows = useMemo(() => authorizedAccounts.flatMap(rowsOf), [authorizedAccounts]);
  // The contracts' heading is left out only when data came and gave no rows.
  return (
    <ScrollContainer noScroll>
      <LongList
        data={rows}
        keyExtractor={keyOf}
        renderItem={drawRow}
        ListHeaderComponent={
          <>
            <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
            {(rows.length > 0 || !data) && (
              <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={32} marginBottom={8}>
                {t('MyAgreements')}
              </Typography>
            )}
          </>
        }
        ListEmptyComponent={
          isLoading ? <SkeletonTile marginBottom={16} /> : data ? null : <LoadProblem onRetry={forceReload} />
        }
        ListFooterComponent={OperatorDocuments}
      />
    </ScrollContainer>
  );
}
