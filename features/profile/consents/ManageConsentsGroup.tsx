import { useState } from 'react';

import { FlowStack, loadedScreen, type ScreenProps } from '@/shell/navigation';

import { ManageConsentDetailsView } from './ManageConsentDetailsView';
import { ManageConsentResultView } from './ManageConsentResultView';
import { ManageConsentsView } from './ManageConsentsView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ManageConsentsView: { type?: string } | undefined;
    ManageConsentDetailsView: undefined;
    ManageConsentResultView: undefined;
  }
}

const title = { titleKey: 'ViewTitles:ManageConsentsView' };

const screensFor = (type?: string) => [
  loadedScreen('ManageConsentsView', ManageConsentsView, title, { type }),
  loadedScreen('ManageConsentDetailsView', ManageConsentDetailsView, title),
  loadedScreen('ManageConsentResultView', ManageConsentResultView, title),
];

export function ManageConsentsGroup({ route: { params } }: ScreenProps<'ManageConsentsGroup'>) {
  const [screens] = useState(() => screensFor(params?.type));
  return <FlowStack service="consentsService" screens={screens} />;
}
