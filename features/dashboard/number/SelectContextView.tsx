import { useLayoutEffect, useState } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';
import { SelectContext } from '@/shell/context';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';

/** The picker of the number or agreement that the next screens act on. */
export function SelectContextView({ route }: ScreenProps<'SelectContextView'>) {
  const { filter, msisdns, destinationScreen, disableAnimation, onlyMsisdns, onClose } = route.params ?? {};
  const navigation = useAppNavigation();
  const { authorizedMsisdns } = useAccounts(filter && [filter]);
  const [startedWithNumber] = useState(useChangeContext().isMsisdnContext);

  useLayoutEffect(() => {
    if (disableAnimation && startedWithNumber) navigation.setOptions({ animation: 'none' });
  }, [navigation, disableAnimation, startedWithNumber]);

  const leave = () => {
    if (destinationScreen) return navigation.navigate(...destinationScreen);
    navigation.goBack();
    onClose?.();
  };

  return <SelectContext msisdnList={msisdns ?? authorizedMsisdns} onlyMsisdns={onlyMsisdns} onNext={leave} />;
}
