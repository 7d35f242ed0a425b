/*
 * Shows the details of a bank transfer for the selected billing account as tiles whose text can be
 * copied. The amount comes from the route, the recipient and the account number from the query, so
 * the amount can be shown while the rest is still loading. Each tile is left out when its text is
 * empty.
 */
import { useChangeContext } from '@/core/accounts';
import { usePaymentDataTransferQuery, type BankTransferDetails } from '@/core/api';
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ScreenProps } from '@/shell/navigation';
import { CopyTile, LoadFailed } from '@/shell/screens';
import { Logo, ScrollContainer, SkeletonTileWithIcon } from '@/ui-kit';

import { formatBankAccountNumber } from '../formatters';

/**
 * Drops missing and empty parts before joining, so no stray separator is left: a street without a
 * number gives just the street, and no parts at all give an empty string.
 */
const join = (parts: (string | undefined)[], by = ' ') => parts.filter(Boolean).join(by);

/**
 * The address has up to three lines: name, street with number, postal code with city. A recipient
 * with only a name gives a single line, because the empty inner joins fall out of the outer one.
 */
function getTexts({ recipient: { name, address, bankAccount } = {} }: BankTransferDetails) {
  const { streetName, streetNumber, postalCode, city } = address ?? {};
  return {
    address: join([name, join([streetName, streetNumber]), join([postalCode, city])], '\n'),
    bankAccount: join([formatBankAccountNumber(bankAccount?.number ?? ''), bankAccount?.name]),
    /** The number goes to the bank as the operator sent it. */
    copiedBankAccount: join([bankAccount?.number, bankAccount?.name]),
  };
}

/** Everything that an ordinary bank transfer needs, ready to copy. */
export function DataTransferView({ route }: ScreenProps<'DataTransferView'>) {
  const { t } = useTranslation('DataTransferView');
  const { selectedBillAccountCode = '' } = useChangeContext();
  const { data = {}, isLoading, refetch } = usePaymentDataTransferQuery(selectedBillAccountCode);
  const { address, bankAccount, copiedBankAccount } = getTexts(data);
  // Either text is enough to show the view. The failure screen needs both to be empty after
  // loading has ended.
  if (!isLoading && !address && !bankAccount) return <LoadFailed onRetry={() => void refetch()} />;

  const amount = formatCurrency(route.params?.balance ?? 0);
  return (
    <ScrollContainer>
      <Logo variant="horizontal" width={104} height={32} marginBottom={24} />
      <AccessibilityTitle marginBottom={24}>{t('TransferDataTitle')}</AccessibilityTitle>
      {amount ? <CopyTile title={t('Amount')} text={amount} variant="introText2" /> : null}
      {isLoading && <SkeletonTileWithIcon />}
      {address ? <CopyTile title={t('Address')} text={address} /> : null}
      {bankAccount ? (
        <CopyTile title={t('AccountNumber')} text={bankAccount} copiedText={copiedBankAccount} />
      ) : null}
    </ScrollContainer>
  );
}
