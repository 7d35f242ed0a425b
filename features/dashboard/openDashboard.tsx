import type { ComponentType } from 'react';

import type { ClientAccount } from '@/core/api';
import type { RouteName } from '@/shell/navigation';
import { openGroup } from '@/test/openGroup';

import { mainGroup } from './home/MainGroup';
import { msisdnDetailsGroup } from './number/MsisdnDetailsGroup';

const screens = [...mainGroup, ...msisdnDetailsGroup];

/** Screens of others that these lead to. */
const elsewhere = [
  'CustomerServiceInboxView',
  'EnableNotificationView',
  'FreeFundsView',
  'GenericWebView',
  'InstallmentsView',
  'LeadFormView',
  'LeadSelectOfferView',
  'OnboardingGroup',
  'OtherProductsView',
  'PaymentHistoryView',
  'PaymentMethodInfoView',
  'PaymentsMainView',
  'PrepaidFeeInformationView',
  'ProductPriceInfoView',
  'ProductsFlow',
  'ProductTypeView',
  'SevraboxSetupGroup',
  'TariffPlanView',
] as const;

type Setting = NonNullable<Parameters<typeof openGroup>[2]> & {
  accounts?: Partial<ClientAccount>[];
  /** Takes the place of the screen: a hook can be tried among the routes that it leads to. */
  component?: ComponentType;
};

/** Opens a screen of the dashboard among the others. `opened` hears where the customer goes from there. */
export function openDashboard(
  name: RouteName = 'MainCommonView',
  { accounts, component, answers, ...setting }: Setting = {},
) {
  const group = component ? screens.map((one) => (one.name === name ? { ...one, component } : one)) : screens;
  const client = accounts && { 'GET /api/v1/sso/client': { firstname: { vocative: 'Anno' }, accounts } };
  return openGroup(group, name, { elsewhere, answers: { ...client, ...answers }, ...setting });
}
