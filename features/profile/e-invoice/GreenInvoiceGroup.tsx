/*
 * Ties the states of greenInvoiceFlow to their screens and declares the routes. The group's params
 * decide whether the flow begins with the list of accounts or with one form.
 */
import { FlowStack, loadedScreen, type ScreenProps, type StateScreens } from '@/shell/navigation';

import { GreenInvoiceFormView } from './GreenInvoiceFormView';
import { GreenInvoiceResultView } from './GreenInvoiceResultView';
import { GreenInvoiceView } from './GreenInvoiceView';
import { greenInvoiceFlow } from './useGreenInvoiceActor';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** Without a number the customer chooses an account. */
    GreenInvoiceGroup: { discountOf: string } | undefined;
    GreenInvoiceView: undefined;
    GreenInvoiceFormView: undefined;
    GreenInvoiceResultView: undefined;
  }
}

/**
 * Keyed by the machine's state names. ExitProcess has no screen, as it is the final state.
 */
const screens: StateScreens<typeof greenInvoiceFlow> = {
  GreenInvoiceView: loadedScreen('GreenInvoiceView', GreenInvoiceView),
  GreenInvoiceFormView: loadedScreen('GreenInvoiceFormView', GreenInvoiceFormView),
  GreenInvoiceResultView: loadedScreen('GreenInvoiceResultView', GreenInvoiceResultView, {
    headerShown: false,
    titleKey: null,
  }),
  ExitProcess: undefined,
};

/**
 * With params the first event leads straight to the form and marks the visit as one for a
 * discount. Without them first is undefined and the flow stays in its initial state.
 */
export const GreenInvoiceGroup = ({ route: { params } }: ScreenProps<'GreenInvoiceGroup'>) => (
  <FlowStack
    flow={greenInvoiceFlow}
    first={params && { type: 'SelectGreenInvoiceFormView', msisdn: params.discountOf, isForDiscount: true }}
    screens={screens}
  />
);
