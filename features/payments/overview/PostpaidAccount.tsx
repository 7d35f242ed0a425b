/*
 * Draws one postpaid account: its tile, then its unpaid bills with checkboxes or a banner, then
 * discounts and perhaps an e-invoice offer. The bills and the checkbox state are not held here but
 * come in through tab, which the payments screen shares among all accounts so that one total can
 * cover them. Each read and write is therefore made under this account's code.
 */
import type { ClientAccount } from '@/core/api';
import { Box, DefaultServiceIconWithState } from '@/ui-kit';
import { AccountTile } from '@/shell/context';

import { isBillPaid } from '../bills/bills';
import { BillsBanner } from '../bills/BillsBanner';
import { BillsCheckboxList } from '../bills/BillsCheckboxList';
import { DiscountsBanner } from '../DiscountsBanner';
import { EInvoiceTile } from '../EInvoiceTile';
import type { usePaymentPostpaidBottomTab } from './usePaymentPostpaidBottomTab';
import { usePostpaidAccountNavigation } from './usePostpaidAccountNavigation';

interface PostpaidAccountProps {
  account: ClientAccount;
  /**
   * Taking the type from the hook keeps the two in step; since only the type is imported, nothing
   * of the hook is loaded from here.
   */
  tab: ReturnType<typeof usePaymentPostpaidBottomTab>;
}

/** One account with its unpaid bills, or word that there are none. */
export function PostpaidAccount({ account, tab }: PostpaidAccountProps) {
  const { billAccountCode: code, subscriptions, agreements } = account;
  const go = usePostpaidAccountNavigation();
  const unpaid = tab.unpaidBillsPerAccountCode[code] ?? [];
  // Unlike unpaid, this list may hold paid bills too, which is what tells "all paid" from "no
  // bills". An account that is absent from the documents gets an empty list.
  const bills = tab.financialDocumentAccounts.find((one) => one.billAccountCode === code)?.bills ?? [];

  // The banner needs documents that did not fail, since a failed load also leaves both lists
  // empty. The every call is true for an empty list, so zero bills give 'noBills' and two paid
  // ones 'allPaid'; if a single bill does not count as paid, no banner appears.
  return (
    <Box marginBottom={32}>
      <AccountTile
        account={account}
        headerIcon={<DefaultServiceIconWithState msisdn={subscriptions[0]?.msisdn ?? agreements[0]?.id} />}
        headerOnPress={go.navigateToPaymentDetails}
      />
      {unpaid.length > 0 ? (
        <BillsCheckboxList
          immutable
          bills={unpaid}
          checkboxItems={tab.checkboxesForAccount(code)}
          setCheckboxItems={(items) => tab.setCheckboxesForAccount(code, items)}
          onPress={(bill) => go.navigateToBillDetails(bill, code)}
        />
      ) : (
        !tab.documentsFailed &&
        bills.every(isBillPaid) && <BillsBanner state={bills.length > 0 ? 'allPaid' : 'noBills'} />
      )}
      <DiscountsBanner />
      {subscriptions.length > 0 && tab.showEInvoiceBanner(code) && (
        <EInvoiceTile onPress={() => go.navigateToEInvoice(account)} />
      )}
    </Box>
  );
}
