/*
 * Runs both secret-changing mutations through the API test helper and inspects the last request:
 * its address, its headers and its whole body.
 */
import { act } from '@testing-library/react-native';

import { lastRequest, renderApiHook } from '@/core/api/testing/renderApiHook';

import { useEPasswordChangeMutation, usePatchZorvokod } from './api';

// Only the first row asks for authentication, and the header is expected to be missing there as
// well.
test.each([
  [
    'an e-password',
    () => useEPasswordChangeMutation('48790500500', { ensureAuthenticated: true }),
    'password',
  ],
  ['a customer code', () => usePatchZorvokod('48790500500'), 'zorvokod'],
])(
  '%s changes without a token, whatever the caller says, and nothing else is sent',
  async (_what, useChange, path) => {
    const { result } = renderApiHook(useChange);
    await act(() => result.current.run({ old: 'a', new: 'b' }));
    const { url, headers, body } = lastRequest();
    expect(url).toBe(`/api/v1/subscription/48790500500/${path}`);
    expect(headers).not.toHaveProperty('Authorization');
    expect(JSON.parse(body!)).toEqual({ old: 'a', new: 'b' });
  },
);
