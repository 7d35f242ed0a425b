import { isShared, useAccounts, useChangeContext } from '@/core/accounts';
import { OwnershipModel, readApiError, type ClientAccount } from '@/core/api';
import { cleanUpMsisdn } from '@/core/format';
import { t } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';

const FORBIDDEN = 403;

const showOwnershipRestrictionAlert = () =>
  showSystemAlert(
    t('ManageNumbersAlert:RestrictionsAlert.Title'),
    t('ManageNumbersAlert:RestrictionsAlert.Message'),
    [{ text: t('ManageNumbersAlert:RestrictionsAlert.Close') }],
  );

const showServiceNotReadyAlert = () =>
  showSystemAlert(t('SSOAlert:Alert.ServiceNotReady.Title'), t('SSOAlert:Alert.ServiceNotReady.Message'), [
    { text: t('SSOAlert:Alert.ServiceNotReady.Close') },
  ]);

/**
 * For requests that the operator refuses because the customer may see a number but not change it. A screen first handles
 * the error codes that it knows, then asks here, and only then shows its own failure.
 */
export function useOwnershipRestrictionAlert() {
  const { data } = useAccounts();
  const { selectedMsisdnOwnershipModel } = useChangeContext();

  const ownershipModelForMsisdn = (number: string) => {
    const wanted = cleanUpMsisdn(number);
    return data?.accounts?.find(({ subscriptions }) =>
      subscriptions?.some(({ msisdn }) => cleanUpMsisdn(msisdn) === wanted),
    )?.ownershipModel;
  };

  const shouldShowOwnershipRestrictionAlert = (status?: number, msisdn?: string) =>
    status === FORBIDDEN &&
    (msisdn ? ownershipModelForMsisdn(msisdn) : selectedMsisdnOwnershipModel) === OwnershipModel.RESTRICTED;

  return {
    ownershipModelForMsisdn,
    /** Without a number, the chosen one decides. */
    shouldShowOwnershipRestrictionAlert,
    /** Tells the owner's restriction where it is the reason of a failure; false where it is not. */
    tellsRestriction: (error: unknown, msisdn?: string) => {
      const isRestricted = shouldShowOwnershipRestrictionAlert(readApiError(error).status, msisdn);
      if (isRestricted) showOwnershipRestrictionAlert();
      return isRestricted;
    },
    shouldShowOwnershipRestrictionAlertAccount: (status?: number, account?: ClientAccount) =>
      status === FORBIDDEN && account !== undefined && isShared(account),
    showOwnershipRestrictionAlert,
    showServiceNotReadyAlert,
  };
}
