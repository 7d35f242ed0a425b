import { useEffect } from 'react';

import type { AccountType, ClientStartupData } from '@/core/api';
import { selectContext, setUserContext, store, useAppSelector, type UserContext } from '@/core/store';

import { contextOfAgreement, contextOfBillAccount, contextOfMsisdn } from './contexts';
import { useAccounts } from './useAccounts';

const noContext: UserContext = {
  msisdn: undefined,
  billAccountCode: undefined,
  ownershipModel: undefined,
  agreementId: undefined,
};

const currentContext = () => selectContext(store.getState());

/** Every tile of a list may choose the same thing at once; the store hears of it once. */
function choose(context: UserContext) {
  const held = currentContext();
  const isHeld = (Object.keys(noContext) as (keyof UserContext)[]).every((key) => held[key] === context[key]);
  if (!isHeld) store.dispatch(setUserContext(context));
}

/** The context of a customer who has a single number or a single agreement, and so no choice. */
function getOnlyContext(data: ClientStartupData | undefined, msisdns: string[], agreements: string[]) {
  if (msisdns.length + agreements.length !== 1) return undefined;
  return msisdns[0] === undefined
    ? contextOfAgreement(data, agreements[0]!)
    : contextOfMsisdn(data, msisdns[0]);
}

/** The number, bill account or agreement that the screens act on. */
export function useChangeContext(types?: readonly AccountType[]) {
  const accounts = useAccounts(types);
  const { data, authorizedMsisdns: msisdns, agreements, checkAccountType } = accounts;
  const selectedContext = useAppSelector(selectContext);
  const { msisdn, billAccountCode, agreementId, ownershipModel } = selectedContext;

  useEffect(() => {
    const only = getOnlyContext(data, msisdns, agreements);
    if (only) choose(only);
  }, [data, msisdns, agreements, msisdn]);

  const setMsisdnContext = (number: string | undefined) => choose(contextOfMsisdn(data, number));

  return {
    selectedContext,
    selectedMsisdn: msisdn,
    selectedBillAccountCode: billAccountCode,
    selectedAgreementId: agreementId,
    selectedMsisdnOwnershipModel: ownershipModel,
    selectedMsisdnRequired: () => currentContext().msisdn ?? '',
    selectedBillAccountCodeRequired: () => currentContext().billAccountCode ?? '',
    isSelectedContext: Boolean(msisdn || agreementId),
    isMsisdnContext: Boolean(msisdn),
    isAgreementContext: Boolean(agreementId),
    msisdns,
    agreements,
    isOnlyAgreementsAccount: accounts.isOnlyAgreementsAccount,
    getBillAccountCodeByMsisdn: accounts.getBillAccountCodeByMsisdn,
    checkSelectedType: (selectedTypes: readonly AccountType[]) =>
      billAccountCode ? checkAccountType(billAccountCode, selectedTypes) : undefined,
    setMsisdnContext,
    setBillAccountCodeContext: (code: string) => choose(contextOfBillAccount(data, code)),
    setAgreementContext: (id: string, code?: string) => choose(contextOfAgreement(data, id, code)),
    saveFirstNumberToContext: () => setMsisdnContext(msisdns[0]),
    /** A customer without a choice keeps the only thing there is. */
    clearContext() {
      if (msisdns.length + agreements.length !== 1) choose(noContext);
    },
  };
}

export type ContextSelection = ReturnType<typeof useChangeContext>;
