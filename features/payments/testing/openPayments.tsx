import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';

import { LoginType, logout, setUserContext, storeToken, switchCurrentLoginContext } from '@/core/store';
import { registerScreens, type RouteName, type Routes } from '@/shell/navigation';
import { renderScreen } from '@/test/renderScreen';

import { paymentsMainGroup } from '../overview/PaymentsMainGroup';
import { postpaidPaymentsGroup } from '../postpaid/PostpaidPaymentsGroup';

const Stack = createNativeStackNavigator<Routes>();

/** Screens that these lead to. */
const elsewhere = ['PaymentMethodInfoView', 'GenericWebView', 'MainFlow', 'BillDetailsView'] as const;

interface Opening {
  params?: object;
  answers?: Record<string, unknown>;
  /** What the customer acts on. */
  context?: object;
}

export const settle = async () => {
  for (let round = 0; round < 3; round++) await act(() => jest.advanceTimersByTimeAsync(50));
};

/** Opens one of the payment screens among the others. `opened` hears where the customer goes from there. */
export async function openPayments(name: RouteName, { params, answers, context = {} }: Opening = {}) {
  const opened = jest.fn();
  const Elsewhere = ({ route }: { route: { name: string; params?: object } }) => {
    opened(route.name, route.params);
    return null;
  };
  const screens = [...paymentsMainGroup, ...postpaidPaymentsGroup].map((one) =>
    one.name === name ? { ...one, initialParams: params } : one,
  );
  const view = renderScreen(
    <Stack.Navigator initialRouteName={name}>
      {registerScreens(Stack, screens)}
      {elsewhere.map((one) => (
        <Stack.Screen key={one} name={one} component={Elsewhere} />
      ))}
    </Stack.Navigator>,
    {
      actions: [
        logout(),
        switchCurrentLoginContext(LoginType.SSO),
        storeToken({ access_token: 'TOKEN', expires_in: 300 }),
        setUserContext(context),
      ],
      answers,
    },
  );
  await settle();
  return { ...view, opened };
}

const day = 24 * 60 * 60 * 1000;
export const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();

/** A bill of a month of 2025 that is due in so many days. */
export const billOf = (month: number, totalAmount: number, dueIn: number, paid = 0) => {
  const billingPeriod = { from: `2025-0${month}-01`, to: `2025-0${month}-28` };
  return {
    billingPeriod,
    createDate: billingPeriod.to,
    paymentDate: inDays(dueIn),
    totalAmount,
    totalPaidAmount: paid,
  };
};
