import { FlowStack, screen } from '@/shell/navigation';

import { GreenInvoiceFormView } from './screens/GreenInvoiceFormView';
import { GreenInvoiceResultView } from './screens/GreenInvoiceResultView';
import { GreenInvoiceView } from './screens/GreenInvoiceView';

const screens = [
  screen('GreenInvoiceView', GreenInvoiceView, { titleKey: 'ViewTitles:GreenInvoiceView' }),
  screen('GreenInvoiceFormView', GreenInvoiceFormView, { titleKey: 'ViewTitles:GreenInvoiceFormView' }),
  screen('GreenInvoiceResultView', GreenInvoiceResultView, { headerShown: false }),
];

export const GreenInvoiceGroup = () => <FlowStack service="greenInvoiceService" screens={screens} />;
