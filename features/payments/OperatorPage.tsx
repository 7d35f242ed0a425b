import { useState } from 'react';

import { useAppNavigation, useWayBack } from '@/shell/navigation';
import { WebPageScreen, type GenericWebViewParams } from '@/shell/screens';
import { LoadingSpinner } from '@/ui-kit';

export interface OperatorPageParams extends GenericWebViewParams {
  /** Leads to what became of the payment or the card. */
  onCallback: () => void;
  /** Asks how it stands, and gives the way on. Without one the form is there again. */
  findOutcome: () => Promise<(() => void) | undefined>;
}

/**
 * The payment operator's page. Whoever goes back from it may have paid all the same, and a lost connection keeps the page
 * from saying so: the operator is asked once. Where it knows of nothing, the form is there again.
 */
export function OperatorPage({ route }: { route: { params: OperatorPageParams } }) {
  const navigation = useAppNavigation();
  const [isLeft, setLeft] = useState(false);
  const leave = async () => {
    setLeft(true);
    const goOn = await route.params.findOutcome();
    if (navigation.isFocused()) (goOn ?? navigation.goBack)();
  };
  useWayBack(() => {
    if (!isLeft) void leave();
  });
  return isLeft ? <LoadingSpinner /> : <WebPageScreen route={route} />;
}
