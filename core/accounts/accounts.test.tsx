import { act, waitFor } from '@testing-library/react-native';

import type { ClientAccount } from '@/core/api';
import { LoginType, setUserContext, store, switchCurrentLoginContext } from '@/core/store';
import { account as accountOf } from '@/test/account';

import { operator, renderApiHook } from '../api/testing/renderApiHook';
import { useAccounts } from './useAccounts';
import { useChangeContext } from './useChangeContext';

const account: typeof accountOf = (code, rest) =>
  accountOf(code, { subscriptions: [{ msisdn: `${code}1` }], ...rest });

const agreements = [{ id: 'x/1' }];
const foreign = account('foreign', { isAuthorized: false });
const restricted = account('restricted', { isAuthorized: false, ownershipModel: 'restricted' });
const prepaid = account('prepaid', { type: 'Prepaid', agreements });
const phones = account('phones', { subscriptions: [] });
const all = [foreign, restricted, prepaid, phones];

beforeEach(() => {
  store.dispatch(switchCurrentLoginContext(LoginType.SSO));
  store.dispatch(setUserContext({}));
});

async function renderAnswered<T>(useHook: () => T, accounts: ClientAccount[]) {
  operator.mockImplementation(() => Promise.resolve(Response.json({ accounts })));
  const { result } = renderApiHook(() => ({ ...useHook(), answer: useAccounts().data }));
  await waitFor(() => expect(result.current.answer).toBeDefined());
  return result;
}

const codes = (accounts: ClientAccount[]) => accounts.map(({ billAccountCode }) => billAccountCode);

describe('accounts', () => {
  test('are listed by what the customer may do with them', async () => {
    const { current } = await renderAnswered(() => useAccounts(), all);
    expect(codes(current.accounts)).toEqual(['prepaid', 'phones', 'foreign', 'restricted']);
    expect(codes(current.authorizedAccounts)).toEqual(['prepaid', 'phones', 'restricted']);
    expect(codes(current.managedAccounts)).toEqual(['restricted']);
    expect(codes(current.privateAccounts)).toEqual(['prepaid', 'foreign']);
    expect(codes(current.onlyInstallmentsAccounts)).toEqual(['phones']);
    expect(current.authorizedMsisdns).toEqual(['restricted1', 'prepaid1']);
    expect(current.authorizedBillAccountCodes).toEqual(['restricted', 'prepaid', 'phones']);
    expect(current.getBrandFormMsisdn('prepaid1')).toBe('Prepaid');
    expect(current.getBrandFormMsisdn('')).toBeUndefined();
  });

  test('of one type leave the others out of the lists, not out of reach', async () => {
    const { current } = await renderAnswered(() => useAccounts(['Postpaid'], true), all);
    expect(codes(current.accounts)).toEqual(['phones', 'foreign', 'restricted']);
    expect(codes(current.authorizedAccounts)).toEqual(['phones']);
    expect(current.agreements).toEqual(['x/1']);
    expect(current.checkAccountType('prepaid', ['Prepaid'])).toBe(true);
    expect(current.getBillAccountCodeByMsisdn('prepaid1')).toBeUndefined();
  });

  test('are all open to a customer whom the network has recognised', async () => {
    const result = await renderAnswered(() => useAccounts(), all);
    act(() => void store.dispatch(switchCurrentLoginContext(LoginType.AUTOMATIC)));
    expect(codes(result.current.authorizedAccounts)).toContain('foreign');
  });

  test('are an empty list until the operator answers', () => {
    const { result } = renderApiHook(() => useAccounts());
    expect(result.current).toMatchObject({ accounts: [], agreements: [], isOnlyAgreementsAccount: true });
  });

  test('are worked out once for all who ask', async () => {
    const { current } = await renderAnswered(() => ({ one: useAccounts(), other: useAccounts() }), all);
    expect(current.one.authorizedMsisdns).toBe(current.other.authorizedMsisdns);
  });
});

const held = () => store.getState().user.context;

describe('the selected context', () => {
  test('is chosen with what belongs to it', async () => {
    const result = await renderAnswered(() => useChangeContext(), all);
    act(() => result.current.setMsisdnContext('restricted1'));
    expect(held()).toEqual({
      msisdn: 'restricted1',
      billAccountCode: 'restricted',
      ownershipModel: 'restricted',
    });
    expect(result.current.checkSelectedType(['Postpaid'])).toBe(true);

    act(() => result.current.setAgreementContext('x/1'));
    expect(held()).toEqual({ agreementId: 'x/1', billAccountCode: 'prepaid', ownershipModel: 'private' });
    expect(result.current.isMsisdnContext).toBe(false);

    act(() => {
      result.current.setBillAccountCodeContext('restricted');
      expect(result.current.selectedBillAccountCodeRequired()).toBe('restricted');
    });
    expect(result.current.selectedMsisdnRequired()).toBe('');
    expect(result.current.isSelectedContext).toBe(false);

    act(() => result.current.clearContext());
    expect(held()).toEqual({});
    expect(result.current.checkSelectedType(['Postpaid'])).toBeUndefined();
  });

  test.each([
    { msisdn: 'gone', billAccountCode: 'prepaid' },
    { agreementId: 'gone', billAccountCode: 'gone' },
    { billAccountCode: 'gone' },
  ])('is dropped when the customer no longer has it: %j', async (gone) => {
    store.dispatch(setUserContext(gone));
    const result = await renderAnswered(() => useChangeContext(), all);
    expect(result.current.selectedContext).toEqual({});
    expect(result.current.selectedMsisdnRequired()).toBe('');
  });

  test('of a number that has moved to another account is that account', async () => {
    store.dispatch(
      setUserContext({ msisdn: 'prepaid1', billAccountCode: 'before', ownershipModel: 'managed' }),
    );
    const result = await renderAnswered(() => useChangeContext(), all);
    expect(result.current.selectedContext).toEqual({
      msisdn: 'prepaid1',
      billAccountCode: 'prepaid',
      ownershipModel: 'private',
    });
    expect(result.current.selectedBillAccountCodeRequired()).toBe('prepaid');
  });

  test.each([
    ['number', [account('A')], { msisdn: 'A1', billAccountCode: 'A', ownershipModel: 'private' }],
    [
      'agreement',
      [account('A', { subscriptions: [], agreements })],
      { agreementId: 'x/1', billAccountCode: 'A', ownershipModel: 'private' },
    ],
    ['number with an agreement, which is a choice,', [account('A', { agreements })], {}],
  ])('of a customer with a single %s is found by itself and stays', async (_name, accounts, context) => {
    const result = await renderAnswered(() => useChangeContext(), accounts);
    expect(held()).toEqual(context);
    act(() => result.current.clearContext());
    expect(held()).toEqual(context);
  });
});
