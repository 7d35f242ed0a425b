import { useWayBack } from '@/shell/navigation';
import { WebPageScreen, type GenericWebViewParams } from '@/shell/screens';

export interface OperatorPageParams extends GenericWebViewParams {
  /** Leads to what became of the payment or the card. */
  onCallback: () => void;
}

/**
 * The payment operator's page. Whoever goes back from it may have paid all the same, and a lost connection keeps the page
 * from saying so: every way out leads to the outcome, and none to the form before.
 */
export function OperatorPage({ route }: { route: { params: OperatorPageParams } }) {
  useWayBack(route.params.onCallback);
  return <WebPageScreen route={route} />;
}
