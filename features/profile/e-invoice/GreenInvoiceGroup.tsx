import { FlowStack, loadedScreen } from '@/shell/navigation';

import { GreenInvoiceFormView } from './screens/GreenInvoiceFormView';
import { GreenInvoiceResultView } from './screens/GreenInvoiceResultView';
import { GreenInvoiceView } from './screens/GreenInvoiceView';

const screens = [
  loadedScreen('GreenInvoiceView', GreenInvoiceView, { titleKey: 'ViewTitles:GreenInvoiceView' }),
  loadedScreen('GreenInvoiceFormView', GreenInvoiceFormView, { titleKey: 'ViewTitles:GreenInvoiceFormView' }),
  loadedScreen('GreenInvoiceResultView', GreenInvoiceResultView, { headerShown: false }),
];

export const GreenInvoiceGroup = () => <FlowStack service="greenInvoiceService" screens={screens} />;
