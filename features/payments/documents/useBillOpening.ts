import { contextOfBillAccount, useAccounts, useChangeContext } from '@/core/accounts';
import type { FinancialBill } from '@/core/api';
import { setSelectedBill, useAppDispatch } from '@/core/store';
import { chooseForNext, useAppNavigation } from '@/shell/navigation';

import type { NamedBill } from '../bills/bills';

declare module '@/core/store/handedRecords' {
  interface HandedRecords {
    /** Copies are ordered for whom the bill was opened, whatever is selected by then. */
    bill: FinancialBill & { billId?: string; msisdn?: string; billAccountCode: string };
  }
}

/** Opens the details of a bill: of the selected account, or of another one. */
export function useBillOpening() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { data } = useAccounts();
  const { selectedMsisdn, selectedBillAccountCode = '' } = useChangeContext();
  return (bill: NamedBill, otherAccount?: string) => {
    if (otherAccount) chooseForNext(contextOfBillAccount(data, otherAccount));
    dispatch(
      setSelectedBill({
        ...bill,
        msisdn: otherAccount ? undefined : selectedMsisdn,
        billAccountCode: otherAccount ?? selectedBillAccountCode,
      }),
    );
    navigation.navigate('BillDetailsView');
  };
}
