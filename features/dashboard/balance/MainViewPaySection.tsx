/*
 * Chooses between the postpaid balance, a top-up button and nothing, by the types of the accounts
 * the user is authorized for. Postpaid comes first, so a customer with both kinds sees the
 * balance.
 */
import { useAccounts } from '@/core/accounts';
import { AccountType, toppedUpTypes } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { PrimaryButton } from '@/ui-kit';

import { usePrepaidTopUp } from '../number/usePrepaidTopUp';
import { CurrentAccountBalancePostpaid } from './CurrentAccountBalancePostpaid';
import { PaySectionSkeleton } from './PaySectionSkeleton';

const postpaidTypes = [AccountType.POSTPAID];

/** The one way to pay that the home screen offers: what is due on bills, or else a top-up. */
export function MainViewPaySection() {
  const postpaid = useAccounts(postpaidTypes);
  const prepaid = useAccounts(toppedUpTypes);

  // Must precede the length check, or a list still loading could pass for an empty one and show
  // the top-up.
  if (postpaid.isLoading) return <PaySectionSkeleton />;
  if (postpaid.authorizedAccounts.length > 0) return <CurrentAccountBalancePostpaid />;
  return prepaid.authorizedAccounts.length > 0 ? <TopUpButton /> : null;
}

function TopUpButton() {
  const { t } = useTranslation('MainView');
  return (
    <PrimaryButton marginBottom={24} onPress={usePrepaidTopUp()}>
      {t('ButtonPrepaidPay')}
    </PrimaryButton>
  );
}
