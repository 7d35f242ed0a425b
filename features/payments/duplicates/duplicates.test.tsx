/*
 * Takes the order of a duplicate through the screens, from the invoice details to the choice of
 * documents and on to the result, with a prepared answer to the request. The shared helper goes as
 * far as sending the order, and each test then checks what one kind of answer leads to.
 */
import { screen } from '@testing-library/react-native';

import type { FinancialInvoice } from '@/core/api';
import { setSelectedBill, setSelectedInvoice } from '@/core/store';
import { openGroup, press } from '@/test/openGroup';

import { financialDocumentsGroup } from '../documents/FinancialDocumentsGroup';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const context = { msisdn: '48600100101', billAccountCode: '1' };
const invoice: FinancialInvoice = { documentId: 'F/1', documentType: 'EInvoice', reprintStatus: 'available' };

const orderPath = '/api/v1/payment/financial-documents/reprint';
/**
 * A button of the same name stands on two screens. The first press opens the choice, where the
 * button is disabled until a document is ticked, and the last press sends the order.
 */
async function order(answer: unknown) {
  const view = await openGroup(financialDocumentsGroup, 'InvoiceDetailsView', {
    context,
    actions: [setSelectedBill({ ...context, invoices: [invoice] }), setSelectedInvoice(invoice)],
    answers: { [`POST ${orderPath}`]: answer },
  });
  await press('Zamów dokument');
  expect(screen.getByRole('button', { name: 'Zamów dokument' })).toBeDisabled();
  await press('e-Faktura', 'checkbox');
  await press('Zamów dokument');
  return view;
}

test('a document is ordered once and then said to be on its way', async () => {
  const { request } = await order({});
  const [, options] = request.mock.calls.find(([url]) => url === orderPath)!;
  expect(JSON.parse(options!.body as string)).toEqual({
    documents: [{ id: 'F/1', type: 'EInvoice' }],
    subscription: '48600100101',
    billAccountCode: '1',
  });
  screen.getByRole('header', { name: 'Potwierdzenie zamówienia dokumentu' });
  await press('Zamknij');
  // The selected invoice was put into the store as available, so its pending state has to come
  // from the order that was remembered after the success.
  screen.getByText('Przygotowujemy');
  expect(screen.queryByText('Powiązane dokumenty')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Zamów dokument' })).toBeNull();
});

test('a document stays chosen while the operator is not ready for the order', async () => {
  await order(Response.json({ status: 400, errors: [{ code: 'service_not_ready' }] }, { status: 400 }));
  await press('Zamknij');
  // This answer raises an alert without replacing the screen, so the ticks in its local state
  // survive.
  screen.getByRole('checkbox', { name: 'e-Faktura', checked: true });
});

test('a document that cannot be ordered says so', async () => {
  // No answer is prepared here, and the order must end on the error version of the status screen.
  await order(undefined);
  screen.getByRole('header', { name: 'Przepraszamy, nie udało się zamówić dokumentu' });
});
