import { useLayoutEffect, useState } from 'react';

import { type ContextChoice, useAccounts, useChangeContext } from '@/core/accounts';
import { SelectContext } from '@/shell/context';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';

import { NothingToChoose } from './NothingToChoose';

/** The picker of the number or agreement that the next screens act on. */
export function SelectContextView({ route }: ScreenProps<'SelectContextView'>) {
  const { filter, msisdns, disableAnimation, onlyMsisdns, ...next } = route.params;
  const navigation = useAppNavigation();
  const { authorizedMsisdns } = useAccounts(filter && [filter]);
  const { isMsisdnContext, setContext } = useChangeContext();
  const [startedWithNumber] = useState(isMsisdnContext);

  useLayoutEffect(() => {
    if (disableAnimation && startedWithNumber) navigation.setOptions({ animation: 'none' });
  }, [navigation, disableAnimation, startedWithNumber]);

  const leave = (choice: ContextChoice) => {
    if ('destinationScreen' in next) {
      setContext(choice);
      return navigation.navigate(...next.destinationScreen);
    }
    navigation.goBack();
    next.onClose(choice);
  };

  // A link has asked for a kind of number that this customer does not have.
  if (onlyMsisdns && msisdns?.length === 0) return <NothingToChoose />;
  return <SelectContext msisdnList={msisdns ?? authorizedMsisdns} onlyMsisdns={onlyMsisdns} onDone={leave} />;
}
