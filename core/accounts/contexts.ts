import type { ClientStartupData } from '@/core/api';
import type { UserContext } from '@/core/store';

/** The context of a number, with what belongs to the account that holds it. */
export function contextOfMsisdn(data: ClientStartupData | undefined, msisdn?: string): UserContext {
  const account = data?.accounts?.find(({ subscriptions }) =>
    subscriptions?.some((subscription) => subscription.msisdn === msisdn),
  );
  return {
    msisdn,
    billAccountCode: account?.billAccountCode,
    ownershipModel: account?.ownershipModel,
    agreementId: undefined,
  };
}

export function contextOfBillAccount(
  data: ClientStartupData | undefined,
  billAccountCode: string,
): UserContext {
  const account = data?.accounts?.find((item) => item.billAccountCode === billAccountCode);
  return {
    msisdn: undefined,
    billAccountCode,
    ownershipModel: account?.ownershipModel,
    agreementId: undefined,
  };
}

/** The account may list an agreement under another number than its plans have: then it must be told. */
export function contextOfAgreement(
  data: ClientStartupData | undefined,
  agreementId: string,
  billAccountCode?: string,
): UserContext {
  const account = data?.accounts?.find((item) =>
    billAccountCode
      ? item.billAccountCode === billAccountCode
      : item.agreements?.some(({ id }) => id === agreementId),
  );
  return {
    msisdn: undefined,
    billAccountCode: account?.billAccountCode,
    ownershipModel: account?.ownershipModel,
    agreementId,
  };
}
