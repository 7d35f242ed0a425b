/*
 * Opens the contract details view for a phone number or for an instalment agreement and checks
 * what it tells. Which of the two is shown depends on the user context set before opening:
 * openContract sets a msisdn, openAgreement an agreement id. Each helper also supplies the one
 * server answer that its branch reads.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { AccountType } from '@/core/api';
import { setUserContext } from '@/core/store';
import { account } from '@/test/account';
import { press, settle } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Leaving the contract out makes the request bring no data, which leads to the retry screen.
 */
const openContract = (type: AccountType, contract?: object) =>
  openDashboard('ContractDetailsView', {
    accounts: [account('1', { type })],
    actions: [setUserContext({ msisdn: '48600100101', billAccountCode: '1' })],
    answers: { 'GET /api/v1/subscription/48600100101/contract-data': contract },
  });

/**
 * The selected agreement stays RAT/1 whatever id is passed; another id gives the list a plan that
 * does not match the selection.
 */
const openAgreement = (plan: object, id = 'RAT/1') =>
  openDashboard('ContractDetailsView', {
    accounts: [account('1', { agreements: [{ id: 'RAT/1' }] })],
    actions: [setUserContext({ agreementId: 'RAT/1', billAccountCode: '1' })],
    answers: { 'GET /api/v1/installment-plans': { installmentPlans: [{ id, ...plan }] } },
  });

test('a postpaid contract without an end that nears its end offers both', async () => {
  const { opened } = await openContract('Postpaid', {
    permanentContract: true,
    isContractEnding: true,
    endDate: '2027-01-01',
    billingPeriod: { from: '2026-05-04' },
  });
  screen.getByText('Umowa na czas nieokreślony');
  // The billing period has no end, so a dash takes its place after the separator. The contract's
  // endDate is not shown, as the contract is permanent.
  screen.getByText('4 maja 2026 - -');
  expect(screen.queryByText('Numer konta do wpłaty')).toBeNull();
  // Both offers carry the same accessible name. The first is the one about the ending contract,
  // and its title has to arrive as the formType.
  const [first, second] = screen.getAllByRole('button', { name: 'Dowiedz się więcej o ofercie Zorvo' });
  expect(second).toBeDefined();
  fireEvent.press(first!);
  await settle();
  const formType = 'Uwaga! Zbliża się termin zakończenia Twojej umowy';
  expect(opened).toHaveBeenCalledWith('LeadFormView', { leadId: 'umowa', formType });
});

// A balance of '0' is a known amount and reads 0,00 zł, whereas an empty string counts as not
// told. The Mix row also shows that the regular top-up has its own tile.
test.each([
  ['Prepaid', { accountBalance: '0', expiryDate: '2026-05-04' }, ['0,00 zł', '4 maja 2026']],
  ['Mix', { accountBalance: '', topUpAmount: '25.5' }, ['25,50 zł']],
] as const)('a %s contract with %j', async (type, contract, shown) => {
  const { opened } = await openContract(type, contract);
  shown.forEach((text) => screen.getByText(text));
  await press(/^Taryfa/);
  expect(opened).toHaveBeenLastCalledWith('TariffPlanView', undefined);
});

test('a contract that cannot be loaded can be asked for again', async () => {
  const { request } = await openContract('Postpaid');
  // Answers just the next request, so the contract can appear only if pressing the button really
  // asks again.
  request.mockResolvedValueOnce(Response.json({ bankAccountNumber: '61109010140000071' }));
  await press('Spróbuj ponownie');
  screen.getByText('61 1090 1014 0000 071');
});

// The cast lets an unknown type through the compiler. The contract does carry a balance and a
// start date, yet neither may be shown.
test('a contract of a type that is new to the app is not told as another', async () => {
  await openContract('Hybrid' as AccountType, { accountBalance: '5', startDate: '2026-05-04' });
  screen.getByRole('header', { name: 'Nie mamy szczegółów umowy dla tego numeru' });
  expect(screen.queryByText(/Stan konta|Początek|Przejdź na abonament|^Szczegóły/)).toBeNull();
});

/**
 * Deliberately out of order: the amounts are 30, 10 and 20, and number 1 is paid. The next payment
 * is therefore number 2, 20,00 zł on 5 February, although number 3 stands first.
 */
const instalments = [3, 1, 2].map((sequenceNumber) => ({
  sequenceNumber,
  paid: sequenceNumber === 1,
  dueDate: `2026-0${sequenceNumber}-05`,
  amount: 10 * sequenceNumber,
}));

test.each([
  ['ACTIVE', 'Aktywna', true],
  ['PAID_OFF', 'Spłacona', false],
])('an agreement that is %s', async (status, text, isDue) => {
  await openAgreement({ status, installments: instalments, products: [{ name: 'Telefon' }] });
  screen.getByText(text);
  // The amount and the date are two texts for an active plan. A paid-off one shows neither, even
  // though unpaid instalments are still in the data.
  expect(screen.queryAllByText(/^20,00 zł$|^5 lutego 2026$/)).toHaveLength(isDue ? 2 : 0);
});

test('an agreement that the operator tells nothing of keeps its number, and nothing is asked for again', async () => {
  await openAgreement({ products: [{ name: 'Telefon' }] }, 'RAT/2');
  screen.getByText('RAT/1');
  expect(screen.queryByRole('button', { name: 'Spróbuj ponownie' })).toBeNull();
  expect(screen.queryByText('Telefon')).toBeNull();
});
