import { useChangeContext } from '@/core/accounts';
import { useAppNavigation } from '@/shell/navigation';

/** Opens the tariff plan of the selected number. Who has a choice and has not made it is asked first. */
export function useOpenTariffPlan() {
  const { navigate } = useAppNavigation();
  const { msisdns, selectedMsisdn, setMsisdnContext } = useChangeContext();

  return () => {
    const number = selectedMsisdn ?? (msisdns.length === 1 ? msisdns[0] : undefined);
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
