import { act, screen } from '@testing-library/react-native';

import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';
import { shownPage } from '@/test/webPage';

import { manageCardGroup } from './ManageCardGroup';

// Jest lifts this call above the imports, so the factory must load its module itself and cannot
// use an imported name. It gives the same module that `shownPage` comes from, which is how a test
// reaches the page the screens have opened.
jest.mock('@/platform/webPage', () => require('@/test/webPage') as object);

// Faked before each test and put back after it, so that no test waits in real time or leaves its
// clock to the next.
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const msisdn = '48600100103';
const path = '/api/v1/payment/reference';
/**
 * Removal needs both `paymentHash` and `operatorId`; the mask alone is enough only to show the
 * card.
 */
const card = { cardNumberMask: '4242', paymentHash: 'HASH', operatorId: 'BlueMedia' };
/**
 * Required, and served below once per type, so the form has a consent of each kind to be ticked
 * before it may send.
 */
const consent = { id: '1', title: 'Zgoda', content: 'Treść', required: true };

/**
 * A null reference means that the number has no card yet. `answers` is spread last, so a test can
 * replace a default answer by using the same key.
 */
const open = (paymentReference: object | null, answers: Record<string, unknown> = {}) =>
  openGroup(manageCardGroup, 'ManageCardView', {
    context: { msisdn, billAccountCode: '1' },
    elsewhere: ['DataLoadErrorView'],
    answers: {
      'GET /api/v1/sso/client': {
        accounts: [account('1', { type: 'Prepaid', subscriptions: [{ msisdn }] })],
      },
      'GET /api/v1/account/billing-account/1/email': { email: 'anna@example.com' },
      'GET /api/v1/payment/consent/BlueMedia': {
        consents: [
          { ...consent, type: 'standard' },
          { ...consent, id: '2', type: 'regulation' },
        ],
      },
      [`GET ${path}`]: { paymentReference },
      ...answers,
    },
  });

describe('a new card', () => {
  const accept = /^Akceptuję regulamin/;
  // `status` is what the operator says whenever the operation is asked about. The helper ends
  // after the second press on the button, with the operator's page open if the POST was answered.
  async function add(status: string, answers: Record<string, unknown> = {}) {
    const view = await open(null, {
      [`POST ${path}`]: { url: '/card', processId: '7' },
      [`GET ${path}/status`]: { status },
      ...answers,
    });
    await press('Ustaw metodę płatności');
    await press('Dodaj kartę');
    // The first press came with nothing ticked and no address, so it must not have sent anything.
    // Options are read with `?.` because a call may come without them.
    expect(view.request.mock.calls.filter(([, options]) => options?.method === 'POST')).toEqual([]);
    await press(accept, 'checkbox');
    await press(/^Zaznacz wszystkie/, 'checkbox');
    await press(/^Zaznacz, jeśli chcesz adres podstawowy/, 'checkbox');
    await press('Dodaj kartę');
    return view;
  }
  // Reports the path that the hooks give as `callbackUrl`, which is the sign that the customer is
  // done on the operator's page.
  const comeBack = async () => {
    act(() => shownPage().onNavigate('/api/web/v1/payment/transaction'));
    await settle();
  };

  test('needs consents and an address, and is then shown', async () => {
    const { request, getState } = await add('success');
    const [, options] = request.mock.calls.find(
      ([url, { method } = {}]) => url === path && method === 'POST',
    )!;
    // The whole body is compared, so an extra or missing field fails too. `self_added` stands for
    // a card that belongs to no order.
    expect(JSON.parse(options!.body as string)).toEqual({
      email: 'anna@example.com',
      amount: 1,
      operatorId: 'BlueMedia',
      subscription: msisdn,
      processType: 'self_added',
    });
    await comeBack();
    screen.getByRole('header', { name: 'Karta została dodana!' });
    // An operation is forgotten once a screen in front has shown its end; one left here would be
    // reported again.
    expect(getState().paymentReference.pendingOperations).toEqual({});
    await press('Zamknij');
    screen.getByRole('header', { name: 'Zarządzanie płatnościami' });
  });

  // 'rejected' is there beside 'error' because a status that is neither lasting nor a success has
  // to count as a failure, whatever its name.
  test.each(['error', 'rejected'])('that the payment operator answers with %s says so', async (status) => {
    await add(status);
    await comeBack();
    screen.getByRole('header', { name: 'Karta nie została dodana' });
  });

  // With no final status the operation stays noted after the result is closed, and the management
  // screen tells of it.
  test('is being added until the payment operator tells more', async () => {
    await add('pending');
    await comeBack();
    await press('Zamknij');
    screen.getByText('Karta jest dodawana...');
  });

  // Here the customer goes back without the callback ever being reported, so the outcome has to
  // come from the status: 'success' leads to the result, 'pending' back to the form.
  test.each([
    ['shows where the operator has it by now', 'success', 'Karta została dodana!'],
    ['can be given again where nothing has come of it', 'pending', 'Metoda płatności'],
  ])('whose page was left %s', async (_case, status, title) => {
    const { getState } = await add(status);
    act(() => globalThis.simulatedDevice?.pressBack?.());
    await settle();
    screen.getByRole('header', { name: title });
    expect(getState().paymentReference.pendingOperations).toEqual({});
    // A box that is still ticked shows that the customer returns to the form as it was filled in,
    // not to a new one.
    if (status === 'pending') expect(screen.getByRole('checkbox', { name: accept })).toBeChecked();
  });

  test('that cannot be started keeps the form', async () => {
    // Overrides the POST answer that `add` sets up, as the answers of a test are spread after its
    // own.
    await add('pending', { [`POST ${path}`]: undefined });
    screen.getByText('Błąd');
    await press('Rozumiem');
    expect(screen.getByRole('checkbox', { name: accept })).toBeChecked();
  });
});

describe('a card that is removed', () => {
  const remove = async (reference: object, answers: Record<string, unknown> = {}) => {
    const view = await open(reference, answers);
    await press('•••• 4242');
    await press('Usuń kartę');
    return view;
  };

  test('is told once it is gone', async () => {
    const { request } = await remove(card, {
      [`DELETE ${path}`]: { processId: '7' },
      [`GET ${path}/status`]: { status: 'success' },
    });
    // The address is compared as one string, so the order of the query parameters matters as well
    // as their values.
    expect(request).toHaveBeenCalledWith(
      `${path}?operatorId=BlueMedia&paymentHash=HASH&subscription=${msisdn}`,
      expect.objectContaining({ method: 'DELETE' }),
    );
    screen.getByRole('header', { name: 'Karta została usunięta!' });
  });

  test('is told also where only the answer was lost', async () => {
    const { request } = await open(card);
    await press('•••• 4242');
    // Set only after the card has been loaded and opened. From here the DELETE fails as a broken
    // connection would, while every other request says that there is no card, which is the only
    // evidence that the removal went through.
    request.mockImplementation((_url, options) =>
      options?.method === 'DELETE'
        ? Promise.reject(new TypeError('Network request failed'))
        : Promise.resolve(Response.json({ paymentReference: null })),
    );
    await press('Usuń kartę');
    screen.getByRole('header', { name: 'Karta została usunięta!' });
  });

  // Without a hash and an operator there is nothing to name in the request, so an alert is shown,
  // no DELETE goes out and the customer is taken back.
  test('but that the operator does not know by name stays', async () => {
    const { request } = await remove({ cardNumberMask: '4242' });
    await press('OK');
    expect(request.mock.calls.some(([, options]) => options?.method === 'DELETE')).toBe(false);
    screen.getByRole('header', { name: 'Zarządzanie płatnościami' });
  });

  // No answer is given for the DELETE, and the reference still holds the card, so this cannot pass
  // for a removal whose answer was lost.
  test('but that the operator keeps can be tried again', async () => {
    const { opened } = await remove(card);
    expect(opened).toHaveBeenLastCalledWith('DataLoadErrorView', {
      onPress: expect.any(Function) as unknown,
    });
  });
});
