import { FlowStack, loadedScreen, type ScreenProps } from '@/shell/navigation';

import type { ChosenConsent } from './consentsMachine';
import { ManageConsentDetailsView } from './ManageConsentDetailsView';
import { ManageConsentResultView } from './ManageConsentResultView';
import { ManageConsentsView } from './ManageConsentsView';
import { consentsFlow } from './useConsentsActor';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** All consents, those that earn a number's discount, or a single one. */
    ManageConsentsGroup: { discountOf?: string; chosen?: ChosenConsent } | undefined;
    ManageConsentsView: undefined;
    ManageConsentDetailsView: undefined;
    ManageConsentResultView: undefined;
  }
}

const title = { titleKey: 'ViewTitles:ManageConsentsView' } as const;

const screens = [
  loadedScreen('ManageConsentsView', ManageConsentsView, title),
  loadedScreen('ManageConsentDetailsView', ManageConsentDetailsView, title),
  loadedScreen('ManageConsentResultView', ManageConsentResultView, title),
];

export function ManageConsentsGroup({ route: { params = {} } }: ScreenProps<'ManageConsentsGroup'>) {
  const { discountOf, chosen } = params;
  const first = chosen
    ? ({ type: 'SelectConsent', ...chosen } as const)
    : discountOf
      ? ({ type: 'ShowDiscountConsents', msisdn: discountOf } as const)
      : undefined;
  return <FlowStack flow={consentsFlow} first={first} screens={screens} />;
}
