import { useMemo } from 'react';

import type { ClientAccount } from '@/core/api';
import type { AuthorizationServiceType } from '@/core/store';
import { usePrepaidPayments } from '@/features/payments';
import { useContacts } from '@/shell/contacts';
import { useStableFunction } from '@/ui-kit';

import { useDashboardNavigation } from '../useDashboardNavigation';
import { useStartAuthorization } from './useStartAuthorization';

/** What the tiles of the dashboard ask of the screen around them. */
export interface TileActions {
  /** The name in the phone book. */
  getContactName: (msisdn: string) => string | undefined;
  openNumber: (msisdn: string) => void;
  openAgreement: (agreementId: string, billAccountCode: string) => void;
  openPayments: (account: ClientAccount) => void;
  topUp: (msisdn: string) => void;
  /** Lets the customer prove that a number or an agreement is theirs. */
  connect: (id: string, type: AuthorizationServiceType) => void;
}

/** They keep their identity, so that a press does not draw every tile anew before the next screen opens. */
export function useTileActions(): TileActions {
  const { getContactName } = useContacts();
  const { navigateToMsisdnDetails, navigateToInstallmentDetails, navigateToPaymentDetails } =
    useDashboardNavigation();
  const openNumber = useStableFunction((msisdn: string) => navigateToMsisdnDetails(msisdn));
  const openAgreement = useStableFunction(navigateToInstallmentDetails);
  const openPayments = useStableFunction(navigateToPaymentDetails);
  const topUp = useStableFunction(usePrepaidPayments().navigateToMsisdnPayment);
  const connect = useStableFunction(useStartAuthorization());

  return useMemo(
    () => ({ getContactName, openNumber, openAgreement, openPayments, topUp, connect }),
    [getContactName, openNumber, openAgreement, openPayments, topUp, connect],
  );
}
