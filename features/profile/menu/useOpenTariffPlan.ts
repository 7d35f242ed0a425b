import { useAccounts, useChangeContext } from '@/core/accounts';
import { AccountType, toppedUpTypes } from '@/core/api';
import { useAppNavigation } from '@/shell/navigation';

/**
 * Opens the tariff plan of the selected number, or else of the only prepaid one: the plan of a number with a contract cannot
 * be changed here. Who has a choice and has not made it is asked first.
 */
export function useOpenTariffPlan() {
  const { navigate } = useAppNavigation();
  const { selectedMsisdn = '', setMsisdnContext } = useChangeContext();
  const { authorizedMsisdns: changeable } = useAccounts(toppedUpTypes);
  const { authorizedMsisdns: prepaid } = useAccounts([AccountType.PREPAID]);

  return () => {
    const only = prepaid.length === 1 ? prepaid[0] : undefined;
    const number = changeable.includes(selectedMsisdn) ? selectedMsisdn : only;
    if (number === undefined) {
      return navigate('SelectContextView', {
        destinationScreen: ['TariffPlanView'],
        filter: 'Prepaid',
        onlyMsisdns: true,
      });
    }
    setMsisdnContext(number);
    navigate('TariffPlanView');
  };
}
