import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { createQueryClient } from '@/core/api';
import { store, type StoreState } from '@/core/store';
import { device, type DeviceState } from '@/platform/simulatedDevice';
import { startFlowServices } from '@/root/startFlowServices';
import { FlowMachineContext } from '@/shell/machines';
import { reDarkTheme, reLightTheme, ThemeProvider } from '@/ui-kit';

interface Setting {
  device?: Partial<DeviceState>;
  /** Dispatched before the screen is drawn. */
  actions?: Parameters<typeof store.dispatch>[0][];
  /** What the operator says, by method and path: `{ 'GET /api/v1/sso/client': { accounts: [] } }`. A promise keeps it waiting. */
  answers?: Record<string, unknown>;
}

const Stack = createNativeStackNavigator();

const answer = (answers: Record<string, unknown>) => (url: string, options?: RequestInit) => {
  const path = url.replace(/^https?:\/\/[^/]+/, '').replace(/\?.*/, '');
  const found = answers[`${options?.method ?? 'GET'} ${path}`];
  if (found instanceof Promise) return found as Promise<Response>;
  if (found instanceof Response) return Promise.resolve(found.clone());
  return Promise.resolve(
    found === undefined ? Response.json({ status: 404 }, { status: 404 }) : Response.json(found),
  );
};

/** Draws one screen as the app does: with theme, state, flows, an empty cache, and the operator's answers. */
export function renderScreen(
  screen: ReactElement,
  { device: state = {}, actions = [], answers = {} }: Setting = {},
) {
  Object.assign(device, state);
  actions.forEach((action) => store.dispatch(action));
  const request = jest.fn(answer(answers));
  globalThis.fetch = request as unknown as typeof fetch;
  const services = startFlowServices();
  const cache = createQueryClient();
  const { queries, mutations } = cache.getDefaultOptions();
  // The timers that tidy up the cache would keep Jest from ending.
  cache.setDefaultOptions({
    queries: { ...queries, gcTime: Infinity },
    mutations: { ...mutations, gcTime: Infinity },
  });

  const view = render(
    <QueryClientProvider client={cache}>
      <ThemeProvider lightTheme={reLightTheme} darkTheme={reDarkTheme}>
        <Provider store={store}>
          <FlowMachineContext value={services}>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Screen">{() => screen}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </FlowMachineContext>
        </Provider>
      </ThemeProvider>
    </QueryClientProvider>,
  );
  return { ...view, request, services, cache, getState: (): StoreState => store.getState() };
}
