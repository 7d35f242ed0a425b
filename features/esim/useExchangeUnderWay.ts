import {
  forgetESimExchange,
  rememberESimExchange,
  selectESimExchange,
  selectSelectedDeviceDestination,
  setSelectedDeviceDestination,
  setSelectedSubscription,
  useAppDispatch,
  useAppSelector,
  userAppId,
} from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

import { useSelectedNumber } from './useSelectedNumber';

/**
 * The new card that the customer has ordered and not yet got. It is remembered until then, also when the app was closed:
 * the old one is dead, and there is no other way to the new one.
 */
export function useExchangeUnderWay() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const owner = useAppSelector(userAppId);
  const msisdn = useSelectedNumber();
  const exchange = useAppSelector(selectESimExchange(owner));
  const destination = useAppSelector(selectSelectedDeviceDestination);

  return {
    exchange,
    remember: () =>
      void dispatch(rememberESimExchange({ owner, msisdn, destination, orderedAt: Date.now() })),
    forget: () => void dispatch(forgetESimExchange({ owner, msisdn })),
    /** Leads back to the wait, and from there to the card. */
    resume: ({ msisdn: ordered, destination: chosen }: NonNullable<typeof exchange>) => {
      dispatch(setSelectedSubscription({ msisdn: ordered }));
      dispatch(setSelectedDeviceDestination(chosen));
      navigation.navigate('GenerateESimView');
    },
  };
}
