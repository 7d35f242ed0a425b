import { FlowStack, screen } from '@/shell/navigation';

import { ManageConsentDetailsView } from './ManageConsentDetailsView';
import { ManageConsentResultView } from './ManageConsentResultView';
import { ManageConsentsView } from './ManageConsentsView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ManageConsentsView: undefined;
    ManageConsentDetailsView: undefined;
    ManageConsentResultView: undefined;
  }
}

const title = { titleKey: 'ViewTitles:ManageConsentsView' };

const screens = [
  screen('ManageConsentsView', ManageConsentsView, title),
  screen('ManageConsentDetailsView', ManageConsentDetailsView, title),
  screen('ManageConsentResultView', ManageConsentResultView, title),
];

export const ManageConsentsGroup = () => <FlowStack service="consentsService" screens={screens} />;
