import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { FeatureFlagsProvider } from '@/core/flags';
import {
  logIn,
  LoginType,
  logout,
  setUserContext,
  storeToken,
  switchCurrentLoginContext,
} from '@/core/store';
import { registerScreens, type RouteName, type Routes, type ScreenRecord } from '@/shell/navigation';
import { SystemAlertHost } from '@/ui-kit';

import { renderScreen } from './renderScreen';

const Stack = createNativeStackNavigator<Routes>();

type Setting = NonNullable<Parameters<typeof renderScreen>[1]> & {
  params?: object;
  /** What the customer acts on. */
  context?: object;
  /** Screens that these lead to and that are not drawn: those of others, mostly. */
  elsewhere?: readonly RouteName[];
};

/** Lets answers come and screens follow. For tests with fake timers. */
export async function settle() {
  for (let round = 0; round < 4; round++) await act(() => jest.advanceTimersByTimeAsync(50));
}

export async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' | 'tab' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

/** As on a slow phone, where the second press comes before the first has changed the screen. */
export async function pressTwice(name: string | RegExp) {
  const button = screen.getByRole('button', { name });
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
}

/** Opens a screen among the others of its group. `opened` hears where the customer goes from there. */
export async function openGroup(
  group: ScreenRecord[],
  name: RouteName,
  { params, context = {}, elsewhere = [], actions = [], ...setting }: Setting = {},
) {
  const opened = jest.fn();
  const Elsewhere = ({ route }: { route: { name: string; params?: object } }) => {
    opened(route.name, route.params);
    return null;
  };
  const screens = group
    .filter((one) => !elsewhere.includes(one.name))
    .map((one) => (one.name === name ? { ...one, initialParams: params } : one));
  const view = renderScreen(
    <FeatureFlagsProvider>
      <Stack.Navigator initialRouteName={name}>
        {registerScreens(Stack, screens)}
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
        logIn(),
        switchCurrentLoginContext(LoginType.SSO),
        storeToken({ access_token: 'TOKEN', expires_in: 300 }),
        setUserContext(context),
        ...actions,
      ],
    },
  );
  await settle();
  return { ...view, opened };
}
