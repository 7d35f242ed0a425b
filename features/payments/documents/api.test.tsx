import { act } from '@testing-library/react-native';

import { lastRequest, operator, renderApiHook } from '@/core/api/testing/renderApiHook';

import { useGetPaymentReprintDocument } from './api';

// The time that an answer has would go on after the test: nobody reads a refusal.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a document that the operator refuses is still a result', async () => {
  URL.createObjectURL = () => 'blob:document';
  operator.mockResolvedValue(new Response('', { status: 425 }));
  const { result } = renderApiHook(() => useGetPaymentReprintDocument());
  const file = { subscription: '790', billAccountCode: 'A', fileId: '1', fullFilename: 'Faktura ź.pdf' };
  const downloaded = await act(() => result.current.run(file));
  expect(downloaded.status).toBe(425);
  expect(lastRequest().url).toBe(
    '/api/v1/payment/financial-documents/reprint?subscription=790&billAccountCode=A&file-id=1&full-filename=Faktura%20%C5%BA.pdf',
  );
  expect(lastRequest().headers).toMatchObject({ Authorization: 'Bearer TOKEN' });
  expect(lastRequest().headers).not.toHaveProperty('Content-Type');
});
