/*
 * Opens DocumentsView within the profile group on canned answers. The tests check that a pressed
 * tile sets the right context on the way to the contract, and that failed documents can be asked
 * for again.
 */
import { screen } from '@testing-library/react-native';

import { setAgreementName } from '@/core/store';
import { account } from '@/test/account';
import { openGroup, press } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const client = 'GET /api/v1/sso/client';
const accounts = [account('1', { agreements: [{ id: 'RAT/1' }, { id: 'RAT/2' }] })];

// Each row names the id that must be set and the one that must stay undefined. "Telefon Oli"
// exists only through the setAgreementName action, so pressing it must still give RAT/2.
test.each([
  ['a number', '600 100 101', { msisdn: '48600100101', agreementId: undefined }],
  ['an agreement', 'RAT/1', { msisdn: undefined, agreementId: 'RAT/1' }],
  ['a named agreement', 'Telefon Oli', { msisdn: undefined, agreementId: 'RAT/2' }],
])('%s leads to its contract', async (_what, name, context) => {
  const { getState, opened } = await openGroup(profileGroup, 'DocumentsView', {
    elsewhere: ['ContractDetailsView'],
    actions: [setAgreementName({ id: 'RAT/2', name: 'Telefon Oli' })],
    answers: { [client]: { accounts } },
  });
  await press(name);
  expect(opened).toHaveBeenCalledWith('ContractDetailsView', undefined);
  expect(getState().user.context).toMatchObject({ billAccountCode: '1', ...context });
});

test('what could not be loaded can be asked for again, and hides nothing else', async () => {
  const { request } = await openGroup(profileGroup, 'DocumentsView', {
    answers: { [client]: { accounts } },
  });
  screen.getByText('600 100 101');
  // From here on each request gets the documents, so the retry succeeds.
  request.mockImplementation(() =>
    Promise.resolve(Response.json({ documents: [{ name: 'Regulamin', url: 'https://example.com' }] })),
  );
  await press('Spróbuj ponownie');
  screen.getByRole('link', { name: 'Regulamin' });
});
