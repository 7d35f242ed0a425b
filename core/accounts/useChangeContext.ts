import { useEffect, useEffectEvent } from 'react';

import type { AccountType, ClientStartupData } from '@/core/api';
import {
  selectContext,
  setUserContext,
  store as sharedStore,
  useAppSelector,
  useAppStore,
  type UserContext,
} from '@/core/store';

import { contextOfAgreement, contextOfBillAccount, contextOfMsisdn } from './contexts';
import { useAccounts } from './useAccounts';

const noContext: UserContext = {
  msisdn: undefined,
  billAccountCode: undefined,
  ownershipModel: undefined,
  agreementId: undefined,
};

const isSame = (one: UserContext, other: UserContext) =>
  (Object.keys(noContext) as (keyof UserContext)[]).every((key) => one[key] === other[key]);

/** The context of a customer who has a single number or a single agreement, and so no choice. */
function getOnlyContext(data: ClientStartupData | undefined, msisdns: string[], agreements: string[]) {
  if (msisdns.length + agreements.length !== 1) return undefined;
  return msisdns[0] === undefined
    ? contextOfAgreement(data, agreements[0]!)
    : contextOfMsisdn(data, msisdns[0]);
}

/** The number, bill account or agreement that the screen acts on. Each screen has a choice of its own. */
export function useChangeContext(types?: readonly AccountType[]) {
  const accounts = useAccounts(types);
  const { data, authorizedMsisdns: msisdns, agreements, checkAccountType } = accounts;
  const store = useAppStore();
  const chosen = useAppSelector(selectContext);
  /**
   * What the customer no longer has: a managed number can be given up, here or elsewhere. What no account held when it was
   * chosen has only just joined.
   */
  const isGone = ({ msisdn: number, billAccountCode: code }: UserContext) =>
    Boolean(code && data?.accounts && !accounts.isOwned(number ?? code));
  /** What has gone is not selected, and a number may have moved to another account since it was chosen. */
  const asOfNow = (context: UserContext) => {
    if (isGone(context)) return noContext;
    return context.msisdn && data?.accounts ? contextOfMsisdn(data, context.msisdn) : context;
  };
  const currentContext = () => asOfNow(selectContext(store.getState()));
  const selectedContext = asOfNow(chosen);
  const { msisdn, billAccountCode, agreementId, ownershipModel } = selectedContext;

  /** Every tile of a list may choose the same thing at once; the store hears of it once. */
  const choose = (context: UserContext) => {
    if (!isSame(selectContext(store.getState()), context)) store.dispatch(setUserContext(context));
  };

  const chooseOnly = useEffectEvent((only: UserContext) => {
    const held = currentContext();
    const hasJustJoined = held.msisdn && !held.billAccountCode;
    // An order form for a number that has gone must not turn to another one under the customer's hands.
    const hasGone = store !== sharedStore && isGone(selectContext(store.getState()));
    if (!hasJustJoined && !hasGone) choose(only);
  });
  useEffect(() => {
    const only = getOnlyContext(data, msisdns, agreements);
    if (only) chooseOnly(only);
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
    /** A number or an agreement, as pickers give it. */
    setContext: ({ type, value }: ContextChoice) =>
      choose(type === 'msisdn' ? contextOfMsisdn(data, value) : contextOfAgreement(data, value)),
    saveFirstNumberToContext: () => setMsisdnContext(msisdns[0]),
    /** A customer without a choice keeps the only thing there is. */
    clearContext() {
      if (msisdns.length + agreements.length !== 1) choose(noContext);
    },
  };
}

/** A number, or the id of an agreement. */
export interface ContextChoice {
  type: 'msisdn' | 'agreement';
  value: string;
}

export type ContextSelection = ReturnType<typeof useChangeContext>;
