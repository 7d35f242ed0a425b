/*
 * Runs the document screens through openGroup with prepared answers and checks what a customer
 * reads and can press: the order of the list, paid states after a refresh, amounts after
 * corrections, and the download of a file. Downloading and opening files are mocked, so the tests
 * decide how a download ends and count what gets opened. The records invoice, purchase and
 * february are shared, and tests that need other values spread them into new objects.
 */
import { act, screen } from '@testing-library/react-native';

import { makeStale, touchedBy, type FinancialInvoice } from '@/core/api';
import {
  LoginType,
  setSelectedBill,
  setSelectedInvoice,
  SSOLoginSubtype,
  switchCurrentLoginContext,
  switchSsoLoginSubtype,
} from '@/core/store';
import { openGroup, press, settle } from '@/test/openGroup';
import { CheckBox } from '@/ui-kit';

import { financialDocumentsGroup } from './FinancialDocumentsGroup';

/**
 * Jest lifts jest.mock above these declarations and lets its factory refer to outer variables when
 * their names begin with mock, so the prefix has to stay.
 */
const mockDownload = jest.fn<Promise<{ status: number; uri: string }>, [string]>();
const mockOpenFile = jest.fn((_uri: string) => Promise.resolve(true));
jest.mock('@/platform/files', () => ({
  // The arrow reads the mock when it is called. Passing the mock directly would read it when the
  // factory runs, which may be before it is assigned.
  downloadFile: (address: string) => mockDownload(address),
  openFile: (uri: string) => mockOpenFile(uri),
}));

beforeEach(() => {
  // A fixed day makes 2026 the current year, on which the wording of the months below depends.
  jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00Z') });
  // Clears the calls but keeps the implementation, so opened files are counted for each test
  // alone.
  mockOpenFile.mockClear();
});
afterEach(() => jest.useRealTimers());

const context = { msisdn: '48600100101', billAccountCode: '1' };
const invoice = {
  documentId: 'F/1',
  documentType: 'EInvoice',
  amount: 100,
  paidAmount: 0,
  createDate: '2026-02-05',
  paymentDate: '2026-02-20',
  reprintStatus: 'available',
  files: [{ id: '7', name: 'luty.pdf', fullFilename: 'luty.pdf' }],
  corrections: [{ documentId: 'K/1', documentType: 'CorrectiveInvoice', amount: -20 }],
};
/**
 * GooglePlay is the type whose number InvoiceTile leaves out.
 */
const purchase = { ...invoice, documentId: 'G/1', documentType: 'GooglePlay', reprintStatus: undefined };
/**
 * One date serves as the end of the period and as the day of creation.
 */
const bill = (to: string, totalPaidAmount: number, totalAmount: number) => ({
  billingPeriod: { from: '2025-11-01', to },
  createDate: `${to}T10:00:00Z`,
  paymentDate: '2026-02-20',
  totalAmount,
  totalPaidAmount,
  invoices: [invoice, purchase],
});
/**
 * Paid 99.99 of 100, so one hundredth short and still unpaid. The context adds the msisdn and
 * billAccountCode that are expected in the download address.
 */
const february = { ...bill('2026-02-01', 99.99, 100), ...context };

test('bills and their payments stand newest first, and a bill leads to its details', async () => {
  const payment = { paymentType: 'BillPayment', paymentDate: '2026-01-05T10:00:00Z', amount: 50 };
  await openGroup(financialDocumentsGroup, 'FinancialDocumentsView', {
    context,
    answers: {
      'GET /api/v1/payment/financial-documents': {
        accounts: [{ billAccountCode: '1', bills: [bill('2025-12-31', 50, 50), february] }],
      },
      'GET /api/v1/payment/history': { history: [payment, { ...payment, paymentType: 'TopUp', amount: 7 }] },
    },
  });
  const titles = () =>
    screen.getAllByText(/^(Rachunek za|Płatność z) /).map(({ props }) => String(props.children));
  // Bills and payments are merged by date: 1 February, 5 January, 31 December. The answer has the
  // bills the other way round, so the order is not simply taken over. The top-up has the same date
  // as the payment and would give a second equal title if it were let through.
  expect(titles()).toEqual(['Rachunek za luty', 'Płatność z 5 stycznia', 'Rachunek za gru 2025']);
  const isTicked = screen.UNSAFE_getAllByType(CheckBox.type).map(({ props }) => Boolean(props.checked));
  // The first box is February, short by 0.01; the second is December, with 50 of 50 paid.
  expect(isTicked).toEqual([false, true]);
  await press('Płatności');
  expect(titles()).toEqual(['Płatność z 5 stycznia']);
  await press('Rachunki');
  await press('Rachunek za luty');
  // Asking for a header finds the title of the details, not the tile that was pressed.
  screen.getByRole('header', { name: 'Rachunek za luty' });
});

test('an open bill and its document say when they have been paid meanwhile', async () => {
  const path = 'GET /api/v1/payment/financial-documents';
  const tell = (one: object) => ({ accounts: [{ billAccountCode: '1', bills: [one] }] });
  // Kept in a variable because pay replaces the answer in this same object, where the next request
  // finds it.
  const answers = { [path]: tell(february), 'GET /api/v1/payment/history': { history: [] } };
  const { cache } = await openGroup(financialDocumentsGroup, 'FinancialDocumentsView', { context, answers });
  // Changes the answer, marks the data that money touches as stale and waits for the reload, so
  // the open screen has to follow without being opened again.
  const pay = async (paid: object) => {
    answers[path] = tell({ ...february, ...paid });
    act(() => makeStale(cache, touchedBy.money));
    await settle();
  };
  await press('Rachunek za luty');
  // One comes from the details of the bill and one from each of its two documents.
  expect(screen.getAllByText('Nieopłacone')).toHaveLength(3);
  await pay({ totalPaidAmount: 100 });
  // The bill is now paid in full, but its documents still have a paidAmount of 0.
  expect(screen.getAllByText('Nieopłacone')).toHaveLength(2);
  await press('e-Faktura');
  screen.getByText('Nieopłacone');
  // Now the invoice itself is told as paid, while its details are open.
  await pay({ totalPaidAmount: 100, invoices: [{ ...invoice, paidAmount: 80 }, purchase] });
  expect(screen.queryByText('Nieopłacone')).toBeNull();
});

test('a year without bills or payments has only its head', async () => {
  await openGroup(financialDocumentsGroup, 'FinancialDocumentsView', {
    context,
    answers: {
      'GET /api/v1/payment/financial-documents': { accounts: [{ billAccountCode: '1', bills: [] }] },
      'GET /api/v1/payment/history': { history: [] },
    },
  });
  screen.getByRole('button', { name: 'Wszystkie', selected: true });
  // Neither beginning of a message about an empty list may show up.
  expect(screen.queryByText(/^Nie masz|^Brak/)).toBeNull();
});

test('a bill names its documents and what they came to after corrections', async () => {
  // Has no documentId, so the bill must also cope with a document that lacks a number.
  const withoutNumber = { documentType: 'Note', amount: 5 } as FinancialInvoice;
  await openGroup(financialDocumentsGroup, 'BillDetailsView', {
    context,
    actions: [setSelectedBill({ ...february, invoices: [withoutNumber, ...february.invoices] })],
  });
  screen.getByText('F/1');
  // The purchase is in the bill, but its number is not shown.
  expect(screen.queryByText('G/1')).toBeNull();
  await press('e-Faktura');
  screen.getByRole('header', { name: 'e-Faktura' });
  // The amount before the correction of -20 is still shown, in brackets.
  screen.getByText('(100,00 zł)');
});

describe('a document of an invoice', () => {
  // Selects the bill and the invoice first and runs the actions of the test after them, so a test
  // can replace either. The actions key stands after the spread; before it, a list from the test
  // would push out both selections.
  const openInvoice = (actions: Parameters<typeof openGroup>[2] = {}) =>
    openGroup(financialDocumentsGroup, 'InvoiceDetailsView', {
      context,
      ...actions,
      actions: [setSelectedBill(february), setSelectedInvoice(invoice), ...(actions.actions ?? [])],
    });

  // The columns are the answer, the kind of customer, the alert and the button that closes it;
  // without an alert the file must be opened. A 200 without a uri counts as a failure, and a 417
  // asks a business customer to sign in where an individual one gets the plain error.
  test.each([
    [{ status: 200, uri: 'file:luty' }, SSOLoginSubtype.INDIVIDUAL],
    [{ status: 200, uri: '' }, SSOLoginSubtype.INDIVIDUAL, 'Błąd', 'Rozumiem'],
    [{ status: 417, uri: '' }, SSOLoginSubtype.INDIVIDUAL, 'Błąd', 'Rozumiem'],
    [{ status: 417, uri: '' }, SSOLoginSubtype.BUSINESS, 'Wymagane jest zalogowanie eHasłem', 'Nie teraz'],
    [{ status: 425, uri: '' }, SSOLoginSubtype.BUSINESS, 'Funkcja niedostępna', 'Zamknij'],
  ])('that comes as %j to a customer of kind %s', async (answer, subtype, alert = '', close = '') => {
    mockDownload.mockResolvedValue(answer);
    await openInvoice({ actions: [switchSsoLoginSubtype(subtype)] });
    await press('luty.pdf');
    expect(mockDownload).toHaveBeenLastCalledWith(
      '/api/v1/payment/financial-documents/reprint?subscription=48600100101&billAccountCode=1&file-id=7&full-filename=luty.pdf',
    );
    expect(mockOpenFile).toHaveBeenCalledTimes(alert ? 0 : 1);
    if (alert) {
      screen.getByText(alert);
      await press(close);
    }
  });

  test('shows that it is on its way, and holds up no other', async () => {
    mockOpenFile.mockClear();
    // Keeps the resolver of each download under its address, so both stay on their way until the
    // test answers them.
    const answers = new Map<string, (answer: { status: number; uri: string }) => void>();
    mockDownload.mockImplementation((address) => new Promise((answer) => answers.set(address, answer)));
    const files = ['luty.pdf', 'bilingi.pdf'].map((name) => ({ id: name, name, fullFilename: name }));
    // The two files are put into the bill alone, while the invoice selected before has one. The
    // test passes if the screen shows the invoice as it stands in the bill.
    await openInvoice({ actions: [setSelectedBill({ ...february, invoices: [{ ...invoice, files }] })] });
    await press('luty.pdf');
    screen.getByRole('button', { name: /^luty/, busy: true });
    screen.getByRole('button', { name: /^bilingi/, busy: false });
    await press('bilingi.pdf');
    // Both downloads have started before either was answered.
    expect(answers.size).toBe(2);
    await act(() => {
      answers.forEach((answer, address) => answer({ status: 200, uri: address }));
      return Promise.resolve();
    });
    expect(mockOpenFile).toHaveBeenCalledTimes(2);
    screen.getByRole('button', { name: /^luty/, busy: false });
  });

  test('is not for those who have not signed in themselves', async () => {
    // beforeEach does not clear this mock, so calls from earlier tests would fail the last check.
    mockDownload.mockClear();
    await openInvoice({ actions: [switchCurrentLoginContext(LoginType.AUTOMATIC)] });
    await press('luty.pdf');
    await press('Nie teraz');
    expect(mockDownload).not.toHaveBeenCalled();
  });
});
