/*
 * Checks what the API hooks put on the wire, without a server. Each hook is rendered through
 * `renderApiHook`, which puts the `operator` mock in the place of `fetch`, and the recorded
 * request is compared with the expected address, method and body. Queries send by themselves once
 * rendered, so their test waits for the call; mutations send when `run` is called. Two further
 * tests check that nothing leaves when an input is missing or refused.
 */
import { act, waitFor } from '@testing-library/react-native';

import {
  useInstallmentsAdditionalVerificationMutation,
  useSSOContactDataMutation,
} from './authorisationContacts';
import { useBillingAccountBalance, useGetClientBillingAccountDetails } from './balances';
import { usePaymentInvoiceTypeQuery } from './billingDetails';
import { useFinancialDocumentsQuery } from './financialDocuments';
import { useAuthorizationSSOMutation, useOtpSSOMutation } from './numberAuthorisation';
import { useMsisdnDetailsQuery, usePackagesUsageQuery } from './packages';
import { usePaymentHistoryQuery } from './paymentHistory';
import { lastRequest, operator, renderApiHook } from './testing/renderApiHook';

// Only the clock stands still.
const doNotFake = [
  ...['nextTick', 'queueMicrotask', 'performance', 'setImmediate', 'clearImmediate'],
  ...['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'],
] as FakeableAPI[];
// Months count from 0 here, so this is noon on 31 May 2024. The last day of a long month matters:
// going back from it shows what happens when the earlier month is shorter. The timers stay real
// because `waitFor` polls with them.
beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 4, 31, 12), doNotFake }));
afterEach(() => void jest.useRealTimers());

/**
 * Takes months from 1 to 12. It builds local noon and then turns it into UTC text, so the expected
 * dates hold in whatever time zone the tests run.
 */
const noon = (year: number, month: number, day: number) => new Date(year, month - 1, day, 12).toISOString();
const now = noon(2024, 5, 31);

// Three months before 31 May would be 31 February, so the start falls on 29 February, 2024 being a
// leap year. With 0 months both ends are the same moment. In a path, the slash and the space of
// `1/2 3` become `%2F` and `%20`; the codes of a list are joined by a plain comma.
test.each<[string, () => unknown, string]>([
  [
    'an account by its code, whatever is in it',
    () => useGetClientBillingAccountDetails('1/2 3'),
    '/api/v1/sso/account/1%2F2%203',
  ],
  [
    'the usage of a package',
    () => usePackagesUsageQuery('790', 'data', now, now, '7'),
    `/api/v1/subscription/790/packages/data/usages?startDate=${now}&endDate=${now}&periods=7`,
  ],
  [
    'the payments of a number, a month being as long as it is',
    () => usePaymentHistoryQuery({ msisdn: '790', billAccountCode: 'A' }, 3, ''),
    `/api/v1/payment/history?subscription=790&startDate=${noon(2024, 2, 29)}&endDate=${now}`,
  ],
  [
    'the payments of an agreement',
    () => usePaymentHistoryQuery({ agreementId: '1/2', billAccountCode: 'A' }, 0, 'inactivity_fee'),
    `/api/v1/payment/history?billAccountCode=A&startDate=${now}&endDate=${now}&chargeType=inactivity_fee`,
  ],
  [
    'the bills of several accounts',
    () => useFinancialDocumentsQuery({ billAccountsArray: ['A', 'B'], state: 'unpaid' }),
    `/api/v1/payment/financial-documents?billAccountCode=A,B&startDate=${noon(2023, 5, 31)}&endDate=${now}`,
  ],
  [
    'the kind of invoice',
    () => usePaymentInvoiceTypeQuery(['A', 'B']),
    '/api/v1/payment/invoice/type?billAccountCode=A,B',
  ],
  [
    'what is owed',
    () => useBillingAccountBalance('A'),
    '/api/v1/account/billing-account/A/balance?billsLimit=12',
  ],
])('asks for %s', async (_name, useEndpoint, url) => {
  renderApiHook(useEndpoint);
  await waitFor(() => expect(operator).toHaveBeenCalled());
  expect(lastRequest()).toMatchObject({ url, method: 'GET', body: undefined });
});

test('asks nothing while it is not known what for', () => {
  // Each hook lacks the value that enables it: an empty number or code, an undefined account, a
  // context with neither number nor agreement, an empty list. An account code alone does not
  // enable the payment history.
  renderApiHook(() => [
    useMsisdnDetailsQuery(''),
    useGetClientBillingAccountDetails(''),
    useBillingAccountBalance(undefined),
    usePaymentHistoryQuery({ billAccountCode: 'A' }, 12, ''),
    useFinancialDocumentsQuery({ billAccountsArray: [] }),
  ]);
  expect(operator).not.toHaveBeenCalled();
});

const personalId = '90010112345';

// The columns are the name, the hook, the variables for `run`, the expected method with address,
// and the expected body. Numbers are written with or without spaces and prefix, yet all reach the
// path as `48790500500`. An agreement `1/2` becomes `1_2` in the path, while the body keeps the
// real `1/2`.
test.each<[string, () => { run: (variables: never) => Promise<unknown> }, unknown, string, unknown]>([
  [
    'the proof of a number',
    () => useAuthorizationSSOMutation('790 500 500'),
    { processType: 'verification', personalId },
    'POST /api/v2/sso/account/subscription/48790500500/verification',
    { processType: 'verification', personalId },
  ],
  [
    'its confirmation without a password',
    () => useOtpSSOMutation(),
    { msisdn: '790500500', otp: '1', personalId },
    'PUT /api/v2/sso/account/subscription/48790500500',
    { otp: '1', personalId, password: '' },
  ],
  [
    'the question where a code for a number can go',
    () => useSSOContactDataMutation(),
    { item: { value: '+48 790 500 500', type: 'msisdn' } },
    'GET /api/v1/sso/account/subscription/48790500500/contact-data',
    undefined,
  ],
  [
    'the same question for an agreement',
    () => useSSOContactDataMutation(),
    { item: { value: '1/2', type: 'installmentId' }, personalId },
    'POST /api/v1/sso/account/installment/1_2/contact-data',
    { personalId, installmentId: '1/2' },
  ],
  [
    'the contact for a code',
    () => useInstallmentsAdditionalVerificationMutation(),
    {
      personalId,
      contactType: 'sms',
      additionalVerifyEntry: { value: '1/2', type: 'installmentId' },
    },
    'POST /api/v1/sso/account/installment/1_2/additional-verification',
    { personalId, contactType: 'sms', installmentId: '1/2' },
  ],
])('sends %s', async (_name, useEndpoint, variables, line, sent) => {
  const { result } = renderApiHook(useEndpoint);
  // The hooks of the table take different variables, hence the cast to `never`. `act` waits for
  // the promise of `run`, so the request has been recorded before the next line reads it.
  await act(() => result.current.run(variables as never));
  const { method, url, body } = lastRequest();
  expect(`${method} ${url}`).toBe(line);
  // A request without a body stays undefined instead of being parsed. Comparing parsed values
  // leaves the order of the fields out of the check.
  expect(body && JSON.parse(body)).toEqual(sent);
});

test('an item that has no such step is refused here', async () => {
  const { result } = renderApiHook(() => useInstallmentsAdditionalVerificationMutation());
  const additionalVerifyEntry = { value: '790500500', type: 'msisdn' } as const;
  // The rejection is caught by `expect` inside `act`, so `act` itself ends normally.
  await act(() =>
    expect(result.current.run({ personalId, contactType: 'sms', additionalVerifyEntry })).rejects.toThrow(
      'Invalid type for additional verification',
    ),
  );
  expect(operator).not.toHaveBeenCalled();
});
