import { FlowStack, loadedScreen, type ScreenProps } from '@/shell/navigation';

import { GreenInvoiceFormView } from './screens/GreenInvoiceFormView';
import { GreenInvoiceResultView } from './screens/GreenInvoiceResultView';
import { GreenInvoiceView } from './screens/GreenInvoiceView';
import { greenInvoiceFlow } from './useGreenInvoiceActor';

const screens = [
  loadedScreen('GreenInvoiceView', GreenInvoiceView, { titleKey: 'ViewTitles:GreenInvoiceView' }),
  loadedScreen('GreenInvoiceFormView', GreenInvoiceFormView, { titleKey: 'ViewTitles:GreenInvoiceFormView' }),
  loadedScreen('GreenInvoiceResultView', GreenInvoiceResultView, { headerShown: false }),
];

export const GreenInvoiceGroup = ({ route: { params } }: ScreenProps<'GreenInvoiceGroup'>) => (
  <FlowStack
    flow={greenInvoiceFlow}
    first={params && { type: 'SelectGreenInvoiceFormView', msisdn: params.discountOf, isForDiscount: true }}
    screens={screens}
  />
);
