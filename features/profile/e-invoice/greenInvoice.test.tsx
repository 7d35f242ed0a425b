/*
 * Walks through the invoice flow on canned answers: an account is chosen, the form filled in and
 * confirmed, then the sent body and the following screen are checked. open brings each case to the
 * form, enter types an address, and sent reads the PATCH bodies. The later cases cover the way in
 * from the discounts, a pending change, lost answers and refusals.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { loadedScreen, useAppNavigation } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press, pressTwice, settle } from '@/test/openGroup';
import { PrimaryButton } from '@/ui-kit';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Both numbers are on account 1. The second is the one in context, so its tile is pressed and
 * changes go out under it.
 */
const [first, second] = ['48600100101', '48600100102'];
/**
 * The settings most cases start from; they override single fields by spreading it.
 */
const paper = { type: 'paper', status: 'active', billType: 'summary', email: 'anna@example.com' };
const change = `PATCH /api/v1/subscription/${second}/invoice`;

/**
 * Enters the flow with discountOf, so the tests can see where the customer comes out again.
 */
function Discounts() {
  const navigation = useAppNavigation();
  const open = () => navigation.navigate('GreenInvoiceGroup', { discountOf: second });
  return <PrimaryButton onPress={open}>Odbierz rabat</PrimaryButton>;
}
/**
 * The group's own ManageDiscountsGroup is filtered out first, since screen names in one navigator
 * must be unique.
 */
const group = [
  ...profileGroup.filter(({ name }) => name !== 'ManageDiscountsGroup'),
  loadedScreen('ManageDiscountsGroup', Discounts, { headerShown: false }),
];

interface Setting {
  answers?: object;
  ownershipModel?: string;
  contact?: object;
  isForDiscount?: boolean;
}

/**
 * settings answers the invoice query. The case's own answers are spread last, so one given for the
 * change replaces the default empty success.
 */
async function open(
  settings: object,
  { answers, ownershipModel = 'private', contact = {}, isForDiscount = false }: Setting = {},
) {
  const subscriptions = [{ msisdn: first }, { msisdn: second }];
  const own = account('1', { ownershipModel });
  const view = await openGroup(group, isForDiscount ? 'ManageDiscountsGroup' : 'GreenInvoiceGroup', {
    context: { msisdn: second, billAccountCode: '1', ownershipModel },
    answers: {
      'GET /api/v1/sso/client': { accounts: [{ ...own, subscriptions }] },
      'GET /api/v1/payment/invoice/type': {
        accounts: [
          { billAccountCode: '1', invoiceType: 'paper', subscriptions },
          { billAccountCode: '2', invoiceType: 'paper', subscriptions: [] },
        ],
      },
      'GET /api/v1/account/billing-account/1/invoice': settings,
      'GET /api/v1/account/billing-account/1/email': contact,
      [change]: {},
      ...answers,
    },
  });
  await press(isForDiscount ? 'Odbierz rabat' : /600 100 102/);
  // Reads the mock when called, not when open returns, so it also sees requests made later in the
  // test.
  const sent = () =>
    view.request.mock.calls
      .filter(([, options]) => options?.method === 'PATCH')
      .map(([, options]) => JSON.parse(options?.body as string) as unknown);
  return { ...view, sent };
}

const confirm = () => screen.getByRole('button', { name: 'Potwierdzam' });
/**
 * Matches the start of the label only, because the formatted number follows it.
 */
const toggle = () => press(/^Zielona faktura/, 'checkbox');

/**
 * Index 0 is the address and 1 its confirmation. The field is looked up again for each event, as a
 * render in between may have replaced it.
 */
async function enter(index: number, text: string) {
  const field = () => screen.getAllByLabelText(/^Adres e-mail/)[index]!;
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), text);
  fireEvent(field(), 'blur', { nativeEvent: {} });
  await settle();
}

// The two rows toggle in opposite directions: from paper to e-invoice and back, each with its own
// title.
test.each([
  ['ordered', paper, 'e-invoice', 'Aktywacja Zielonej Faktury została przyjęta do realizacji'],
  [
    'given up',
    { ...paper, type: 'e-invoice' },
    'paper',
    'Dezaktywacja Zielonej Faktury została przyjęta do realizacji',
  ],
])('the invoice by e-mail is %s', async (_how, settings, type, title) => {
  const { sent } = await open(settings);
  screen.getByText(/600 100 101/);
  // An untouched form has nothing to send.
  expect(confirm()).toBeDisabled();
  await toggle();
  await pressTwice('Potwierdzam');
  // One entry after two presses shows that the second press sent nothing more.
  expect(sent()).toEqual([{ type, email: 'anna@example.com', billType: 'summary' }]);
  screen.getByRole('header', { name: title });
  await press('Zamknij');
  // The explanation stands under the list of accounts, so finding it proves the flow went back
  // there.
  screen.getByRole('header', { name: 'Wyjaśnienie' });
});

// The first pair matches but has no valid domain. Then only the first field is corrected, and the
// button stays disabled until the second says the same.
test('a new address is typed twice, and no invoice goes to one that cannot exist', async () => {
  const { sent } = await open({ ...paper, type: 'e-invoice' });
  await enter(0, 'nowa@example');
  await enter(1, 'nowa@example');
  expect(confirm()).toBeDisabled();
  await enter(0, 'nowa@example.com');
  expect(confirm()).toBeDisabled();
  await enter(1, 'nowa@example.com');
  await press(/szczegółowym wykazem/, 'radio');
  await press('Potwierdzam');
  expect(sent()).toEqual([{ type: 'e-invoice', email: 'nowa@example.com', billType: 'detailed' }]);
  // The type stayed e-invoice, so this is neither an activation nor a deactivation and has a title
  // of its own.
  screen.getByRole('header', { name: 'Zlecenie zostało przyjęte do realizacji' });
});

test('without an address for invoices the one of the account is offered', async () => {
  await open({ ...paper, email: undefined }, { contact: { email: 'konto@example.com' } });
  screen.getByDisplayValue('konto@example.com');
  // Nothing was typed: taking over the contact's address is enough to allow sending.
  expect(confirm()).toBeEnabled();
});

// In the first half only the kind of bill changes, so closing shows no alert. In the second the
// switch makes it an activation; the first "Zamknij" closes the result, the next one the alert.
test('an invoice by e-mail earns its discount, another kind of invoice alone does not', async () => {
  const { unmount } = await open(paper, { isForDiscount: true });
  await press(/szczegółowym wykazem/, 'radio');
  await press('Potwierdzam');
  await press('Zamknij');
  expect(screen.queryByText('Rabat odbierany w Tarvik')).toBeNull();
  unmount();

  await open(paper, { isForDiscount: true });
  await toggle();
  await press('Potwierdzam');
  await press('Zamknij');
  screen.getByText('Rabat odbierany w Tarvik');
  await press('Zamknij');
  screen.getByRole('button', { name: 'Odbierz rabat' });
});

test('nothing can be changed while a change is under way', async () => {
  await open({ ...paper, status: 'pending' });
  screen.getByText('Zlecona zmiana jest w trakcie realizacji...');
  expect(screen.queryByRole('checkbox')).toBeNull();
  // Picks another kind of bill, which would otherwise be a change worth sending.
  await press(/szczegółowym wykazem/, 'radio');
  expect(confirm()).toBeDisabled();
});

// After a 504 the settings now on offer decide: "pending" counts as taken and leads to the result,
// unchanged ones leave the form ready to send again.
test.each([
  ['was taken', { ...paper, status: 'pending' }, /^Aktywacja/, 'Zamknij'],
  ['can be sent again', paper, 'Błąd', 'Potwierdzam'],
])('a change whose answer was lost %s', async (_what, now, text, button) => {
  const answers: Record<string, unknown> = { [change]: new Response('<html>', { status: 504 }) };
  const { request } = await open(paper, { answers });
  await toggle();
  const answer = request.getMockImplementation()!;
  // Swapped only now, so the form has loaded with the old settings. The PATCH url ends in
  // "48600100102/invoice", not "/1/invoice", and still gets the 504.
  request.mockImplementation((url, options) =>
    url.endsWith('/1/invoice') ? Promise.resolve(Response.json(now)) : answer(url, options),
  );
  await press('Potwierdzam');
  screen.getByText(text);
  screen.getByRole('button', { name: button });
});

/**
 * refusal(400, 'a', 'b') answers with status 400 and the errors [{ code: 'a' }, { code: 'b' }].
 */
const refusal = (status: number, ...codes: string[]) =>
  Response.json({ status, errors: codes.map((code) => ({ code })) }, { status });

// "Potwierdzam" means the form is still there. One unstated consent keeps it, but not when another
// code comes with it; the same 403 keeps it for a restricted number and not for a private one.
test.each([
  ['a missing consent', refusal(400, 'unstated_consent'), 'private', 'Potwierdzam'],
  ['a number that one may only look at', refusal(403, 'forbidden'), 'restricted', 'Potwierdzam'],
  ['several reasons', refusal(400, 'unstated_consent', 'other'), 'private', 'Spróbuj ponownie'],
  ['a refusal for an own number', refusal(403, 'forbidden'), 'private', 'Spróbuj ponownie'],
])('what follows %s', async (_why, answer, ownershipModel, button) => {
  await open(paper, { answers: { [change]: answer }, ownershipModel });
  await toggle();
  await press('Potwierdzam');
  screen.getByRole('button', { name: button });
});
