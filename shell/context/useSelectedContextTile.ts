import { useAccounts, useChangeContext } from '@/core/accounts';
import type { AccountType } from '@/core/api';

import { useContacts } from '../contacts/useContacts';
import { useAppNavigation } from '../navigation/routes';
import { useAgreementName } from './useAgreementName';

/** What a screen acts on, and the way to choose another. With a filter there are numbers alone to choose from. */
export function useSelectedContextTile(filter?: AccountType, msisdns?: string[]) {
  const navigation = useAppNavigation();
  const { getContactName } = useContacts();
  const { getAgreementName } = useAgreementName();
  const { authorizedAccounts, authorizedMsisdns, data } = useAccounts(filter && [filter]);
  const {
    selectedMsisdnRequired,
    selectedBillAccountCodeRequired,
    selectedAgreementId = '',
    setContext,
  } = useChangeContext();
  const selectedMsisdn = selectedMsisdnRequired();
  const selectedBillAccountCode = selectedBillAccountCodeRequired();

  const account = data?.accounts?.find((item) => item.billAccountCode === selectedBillAccountCode);
  const accountMsisdns = account?.subscriptions?.map(({ msisdn }) => msisdn) ?? [];

  return {
    msisdns: authorizedMsisdns,
    agreements: filter ? [] : authorizedAccounts.flatMap(({ agreements }) => agreements.map(({ id }) => id)),
    selectedMsisdn,
    selectedAgreementId,
    selectedBillAccountCode,
    msisdnName: getContactName(selectedMsisdn),
    agreementName: getAgreementName(selectedAgreementId),
    onChangeNumberClick: () =>
      navigation.navigate('SelectContextView', {
        filter,
        msisdns,
        onlyMsisdns: filter !== undefined,
        onClose: setContext,
      }),
    /** The other numbers on the same bill. */
    additionalMsisdns:
      accountMsisdns.length > 1 ? accountMsisdns.filter((msisdn) => msisdn !== selectedMsisdn) : [],
  };
}
