/*
 * Checks the download made by useGetPaymentReprintDocument against a mocked operator: the address
 * and headers it sends, and what becomes of a refusal. The two refusals end differently: 425
 * resolves with its status for the caller to act on, while 401 rejects and is told to the
 * listeners of onTokenRefused.
 */
import { act } from '@testing-library/react-native';

import { onTokenRefused } from '@/core/api';
import { lastRequest, operator, renderApiHook } from '@/core/api/testing/renderApiHook';

import { useGetPaymentReprintDocument } from './api';

// The time that an answer has would go on after the test: nobody reads a refusal.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The name has a space and a letter outside ASCII, so that the address below proves the encoding:
 * the space becomes %20 and ź becomes %C5%BA.
 */
const file = { subscription: '790', billAccountCode: 'A', fileId: '1', fullFilename: 'Faktura ź.pdf' };

test('a document that the operator refuses is still a result', async () => {
  URL.createObjectURL = () => 'blob:document';
  operator.mockResolvedValue(new Response('', { status: 425 }));
  const { result } = renderApiHook(() => useGetPaymentReprintDocument(file));
  const downloaded = await act(() => result.current.run());
  expect(downloaded.status).toBe(425);
  expect(lastRequest().url).toBe(
    '/api/v1/payment/financial-documents/reprint?subscription=790&billAccountCode=A&file-id=1&full-filename=Faktura%20%C5%BA.pdf',
  );
  expect(lastRequest().headers).toMatchObject({ Authorization: 'Bearer TOKEN' });
  expect(lastRequest().headers).not.toHaveProperty('Content-Type');
});

test('a document asked for in a session that is over tells so', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const onRefused = jest.fn();
  const stop = onTokenRefused(onRefused);
  operator.mockResolvedValue(new Response('', { status: 401 }));
  const { result } = renderApiHook(() => useGetPaymentReprintDocument(file));
  await act(() => expect(result.current.run()).rejects.toEqual({ status: 401 }));
  // Ends the subscription, so that this listener does not outlive the test.
  stop();
  expect(onRefused).toHaveBeenCalledTimes(1);
});
