import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { ClientAccount } from '@/core/api';
import { FeatureFlagsProvider } from '@/core/flags';
import { LoginType, logout, storeToken, switchCurrentLoginContext } from '@/core/store';
import { registerScreens, type RouteName, type Routes } from '@/shell/navigation';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { mainGroup } from '../MainGroup';
import { msisdnDetailsGroup } from '../MsisdnDetailsGroup';

const Stack = createNativeStackNavigator<Routes>();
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
  'TariffPlanView',
] as const;

type Setting = NonNullable<Parameters<typeof renderScreen>[1]> & {
  accounts?: Partial<ClientAccount>[];
  params?: object;
  /** Takes the place of the screen: a hook can be tried among the routes that it leads to. */
  component?: ComponentType;
};

/** An account as the operator lists it: a private one with a single number, unless told otherwise. */
export const account = (billAccountCode: string, rest: Partial<ClientAccount> = {}): ClientAccount => ({
  billAccountCode,
  type: 'Postpaid',
  ownershipModel: 'private',
  isAuthorized: true,
  subscriptions: [{ msisdn: `4860010010${billAccountCode}` }],
  agreements: [],
  ...rest,
});

// The first screen of a test file brings the code of the whole app with it.
jest.setTimeout(30_000);

/** Lets answers come and screens follow. For tests with fake timers. */
export async function settle() {
  for (let round = 0; round < 4; round++) await act(() => jest.advanceTimersByTimeAsync(50));
}

/** Opens a screen of the dashboard among the others. `opened` hears where the customer goes from there. */
export async function openDashboard(
  name: RouteName = 'MainCommonView',
  { accounts, params, component, actions = [], answers, ...setting }: Setting = {},
) {
  const opened = jest.fn();
  const Elsewhere = ({ route }: { route: { name: string; params?: object } }) => {
    opened(route.name, route.params);
    return null;
  };
  const client = accounts && { 'GET /api/v1/sso/client': { firstname: { vocative: 'Anno' }, accounts } };
  const view = renderScreen(
    <FeatureFlagsProvider>
      <Stack.Navigator initialRouteName={name}>
        {registerScreens(
          Stack,
          screens.map((one) =>
            one.name === name
              ? { ...one, component: component ?? one.component, initialParams: params }
              : one,
          ),
        )}
        {elsewhere.map((one) => (
          <Stack.Screen key={one} name={one} component={Elsewhere} />
        ))}
      </Stack.Navigator>
      <SystemAlertHost />
    </FeatureFlagsProvider>,
    {
      ...setting,
      actions: [
        logout(),
        switchCurrentLoginContext(LoginType.SSO),
        storeToken({ access_token: 'TOKEN', expires_in: 300 }),
        ...actions,
      ],
      answers: { ...client, ...answers },
    },
  );
  await settle();
  return { ...view, opened };
}
