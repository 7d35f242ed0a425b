/*
 * Follows the flags through the real provider, store and cache, with only the operator mocked:
 * before any answer, with the offline flags, signed in but not yet authorised, and with the
 * account flags.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { createQueryClient } from '@/core/api';
import { logIn, saveAuthorizationRequire, store } from '@/core/store';

import { operator } from '../api/testing/renderApiHook';
import { FeatureFlagsProvider } from './FeatureFlagsProvider';
import { useFeatureFlag } from './useFeatureFlag';

const offlineAddress = '/api/v1/application/feature-flags?ids=showCardRegistration,showEsimFlow,login-chat';
/**
 * Answers are looked up by the whole address, so the ids must be in the same order as in the
 * request.
 */
const answers: Record<string, unknown> = {
  [offlineAddress]: { featureFlags: [{ id: 'login-chat', enabled: 'true' }] },
  '/api/v1/feature-flags': { accountsList: [] },
};

const cache = createQueryClient();
const Surroundings = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={cache}>
    <Provider store={store}>
      <FeatureFlagsProvider>{children}</FeatureFlagsProvider>
    </Provider>
  </QueryClientProvider>
);

test('asks for the flags of the accounts only once the device is trusted', async () => {
  operator.mockImplementation((address) => Promise.resolve(Response.json(answers[address])));
  const { result } = renderHook(useFeatureFlag, { wrapper: Surroundings });

  // No answer has come yet, so these are the values while loading.
  expect(result.current).toMatchObject({
    showFibonacciNotifications: undefined,
    showBiometricsPrompts: true,
    showExpandedProductDescription: true,
    showChatWidgetUnAuthorize: false,
  });

  await waitFor(() => expect(result.current.showChatWidgetUnAuthorize).toBe(true));
  expect(operator.mock.lastCall?.[1]?.headers).not.toHaveProperty('Authorization');
  // Only the offline answer is there, so the account flags show their defaults.
  expect(result.current).toMatchObject({
    showFibonacciNotifications: true,
    showExpandedProductDescription: false,
    showDiscountsData: true,
  });

  act(() => {
    // The requirement is set before sign-in, so no state in between lets the account query start.
    store.dispatch(saveAuthorizationRequire(true));
    store.dispatch(logIn());
  });
  expect(operator.mock.calls.map(([address]) => address)).toEqual([offlineAddress]);

  act(() => {
    store.dispatch(saveAuthorizationRequire(false));
  });
  await waitFor(() => expect(result.current.data).toEqual({ accountsList: [] }));
  // An empty account list is an answer too, and both values turn round against the defaults seen
  // above.
  expect(result.current).toMatchObject({ showExpandedProductDescription: true, showDiscountsData: false });
  cache.clear();
});
