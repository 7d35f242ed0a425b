import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { createQueryClient } from '@/core/api';

import { useSubmission } from './useSubmission';

test('however fast the presses come, one request is under way; after its answer there may be another', async () => {
  const cache = createQueryClient();
  const steps = jest.fn((code: string) => Promise.resolve(code));
  const onDone = jest.fn();
  const { result, unmount } = renderHook(() => useSubmission(steps, { onDone, onFailed: jest.fn() }), {
    wrapper: ({ children }: PropsWithChildren) => (
      <QueryClientProvider client={cache}>{children}</QueryClientProvider>
    ),
  });
  const { submit } = result.current;

  act(() => ['1', '2'].forEach((code) => submit(code)));
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(1));
  act(() => submit('3'));
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(2));
  expect(steps.mock.calls.map(([code]) => code)).toEqual(['1', '3']);
  unmount();
  cache.clear();
});
