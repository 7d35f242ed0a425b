/*
 * Runs the consents flow as a stack of screens, one for each state that has something to show. The
 * route's parameters are turned into the flow's first event, so that it can start at one consent
 * or at a number's discount consents. Without them no event is sent.
 */
import { FlowStack, loadedScreen, type ScreenProps, type StateScreens } from '@/shell/navigation';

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

/**
 * Typed by the flow's own states, so the two are checked against each other. ExitProcess has no
 * screen of its own.
 */
const screens: StateScreens<typeof consentsFlow> = {
  ManageConsentsView: loadedScreen('ManageConsentsView', ManageConsentsView, title),
  ManageConsentDetailsView: loadedScreen('ManageConsentDetailsView', ManageConsentDetailsView, title),
  ManageConsentResultView: loadedScreen('ManageConsentResultView', ManageConsentResultView, title),
  ExitProcess: undefined,
};

export function ManageConsentsGroup({ route: { params = {} } }: ScreenProps<'ManageConsentsGroup'>) {
  const { discountOf, chosen } = params;
  // A chosen consent wins over a discount number: given both, the flow starts with SelectConsent
  // and discountOf is not used.
  const first = chosen
    ? ({ type: 'SelectConsent', ...chosen } as const)
    : discountOf
      ? ({ type: 'ShowDiscountConsents', msisdn: discountOf } as const)
      : undefined;
  return <FlowStack flow={consentsFlow} first={first} screens={screens} />;
}
