import { useAccounts, useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { useAppNavigation } from '@/shell/navigation';

/** Opens the tariff plan of the selected number. Who has a choice and has not made it is asked first. */
export function useOpenTariffPlan() {
  const { navigate } = useAppNavigation();
  const { msisdns, selectedMsisdn, setMsisdnContext } = useChangeContext();
  const { authorizedMsisdns: contracts } = useAccounts([AccountType.POSTPAID]);
  const { authorizedMsisdns: prepaid } = useAccounts([AccountType.PREPAID]);

  return () => {
    const chosen = selectedMsisdn ?? (msisdns.length === 1 ? msisdns[0] : undefined);
    // A contract's plan cannot be changed here, and from its screen no way leads to the only number whose plan can.
    const number = chosen && contracts.includes(chosen) && prepaid.length === 1 ? prepaid[0] : chosen;
    if (number === undefined || !msisdns.includes(number)) {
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
