import { type AccountType, type ClientAccount, type ClientStartupData, OwnershipModel } from '@/core/api';

import { withoutRepeats } from './withoutRepeats';

export interface AccountFilter {
  /** Only accounts of these types. Without it also those of a type that is new to the app. */
  types?: readonly AccountType[];
  /** The way the customer signed in opens every account. */
  opensAll: boolean;
  /** Managed and restricted accounts need the customer's authorisation like any other. */
  skipOwnershipCheck: boolean;
}

/** It belongs to somebody else; any other model is the customer's own. */
export const isShared = ({ ownershipModel }: ClientAccount) =>
  ownershipModel === OwnershipModel.MANAGED || ownershipModel === OwnershipModel.RESTRICTED;

const msisdnsOf = (account: ClientAccount) => account.subscriptions.map(({ msisdn }) => msisdn);

/** For each key the first account that has it. */
function indexBy(accounts: readonly ClientAccount[], keysOf: (account: ClientAccount) => string[]) {
  const index = new Map<string, ClientAccount>();
  for (const account of accounts) {
    for (const key of keysOf(account)) if (!index.has(key)) index.set(key, account);
  }
  return index;
}

/** What the operator leaves out is empty. */
const listAccounts = ({ accounts = [] }: ClientStartupData) =>
  withoutRepeats(accounts, ({ billAccountCode }) => billAccountCode).map((account): ClientAccount => ({
    ...account,
    subscriptions: withoutRepeats(account.subscriptions ?? [], ({ msisdn }) => msisdn),
    agreements: withoutRepeats(account.agreements ?? [], ({ id }) => id),
  }));

function deriveLists(data: ClientStartupData, filter: AccountFilter) {
  const all = listAccounts(data);
  const verifyAccountAuthorization = (account: ClientAccount) =>
    filter.opensAll || account.isAuthorized === true || (!filter.skipOwnershipCheck && isShared(account));

  const ofType = all.filter(({ type }) => filter.types?.includes(type) ?? true);
  const accounts = [
    ...ofType.filter(({ isAuthorized }) => isAuthorized),
    ...ofType.filter(({ isAuthorized }) => !isAuthorized),
  ];
  const authorized = ofType.filter(verifyAccountAuthorization);
  const withNumbers = accounts.filter(({ subscriptions }) => subscriptions.length > 0);
  const byMsisdn = indexBy(accounts, msisdnsOf);
  const byCode = indexBy(all, ({ billAccountCode }) => [billAccountCode]);
  const owned = new Set(all.flatMap((account) => [account.billAccountCode, ...msisdnsOf(account)]));

  return {
    accounts,
    authorizedAccounts: accounts.filter(verifyAccountAuthorization),
    managedAccounts: withNumbers.filter(isShared),
    privateAccounts: withNumbers.filter((account) => !isShared(account)),
    onlyInstallmentsAccounts: accounts.filter(({ subscriptions }) => subscriptions.length === 0),
    isOnlyAgreementsAccount: withNumbers.length === 0,
    authorizedMsisdns: [...new Set(authorized.flatMap(msisdnsOf))],
    authorizedBillAccountCodes: authorized.map(({ billAccountCode }) => billAccountCode),
    /** Of every authorised account, whatever its type. */
    agreements: all
      .filter(verifyAccountAuthorization)
      .flatMap(({ agreements }) => agreements.map(({ id }) => id)),
    verifyAccountAuthorization,
    /** Whether a number or an account is still the customer's. */
    isOwned: (id: string) => owned.has(id),
    checkAccountType: (billAccountCode: string, types: readonly AccountType[]) => {
      const account = byCode.get(billAccountCode);
      return account !== undefined && types.includes(account.type);
    },
    getBillAccountCodeByMsisdn: (msisdn: string) => byMsisdn.get(msisdn)?.billAccountCode,
    getBrandFormMsisdn: (msisdn: string) => byMsisdn.get(msisdn)?.type,
  };
}

export type AccountLists = ReturnType<typeof deriveLists>;

const noAccounts: ClientStartupData = {};
const derived = new WeakMap<ClientStartupData, Map<string, AccountLists>>();

/** Hundreds of tiles ask at once: the lists are made once for an answer and then shared. */
export function getAccountLists(data: ClientStartupData = noAccounts, filter: AccountFilter) {
  const key = [filter.opensAll, filter.skipOwnershipCheck, String(filter.types)].join();
  const known = derived.get(data) ?? new Map<string, AccountLists>();
  derived.set(data, known);
  const lists = known.get(key) ?? deriveLists(data, filter);
  known.set(key, lists);
  return lists;
}
