import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { logout, store, storeToken } from '@/core/store';

import { createQueryClient } from '../client/queryClient';

type Send = (url: string, options?: RequestInit) => Promise<Response>;

/** Stands for the operator: answers every request with `{}` until it is told otherwise. */
export const operator = jest.fn<ReturnType<Send>, Parameters<Send>>();

// Answers arrive by themselves; what they change on the screen belongs to the test.
notifyManager.setNotifyFunction((notify) => act(notify));

let cache = createQueryClient();

beforeEach(() => {
  globalThis.fetch = operator as typeof fetch;
  operator.mockImplementation(() => Promise.resolve(Response.json({})));
  store.dispatch(storeToken({ access_token: 'TOKEN', refresh_token: 'REFRESH', expires_in: 300 }));
  cache = createQueryClient();
});

afterEach(() => {
  cache.clear();
  store.dispatch(logout());
});

/** The last request as it went out. */
export function lastRequest() {
  const [url, { method = 'GET', headers, body } = {}] = operator.mock.lastCall!;
  return { url, method, headers: headers as Record<string, string>, body: body as string | undefined };
}

const Surroundings = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={cache}>
    <Provider store={store}>{children}</Provider>
  </QueryClientProvider>
);

export const renderApiHook = <TResult, TProps>(useHook: (props: TProps) => TResult, initialProps?: TProps) =>
  renderHook(useHook, { wrapper: Surroundings, initialProps });
