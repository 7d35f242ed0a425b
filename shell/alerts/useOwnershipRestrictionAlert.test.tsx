/*
 * Checks when a refused request counts as an ownership restriction, by running the hook in a small
 * component against simulated accounts. The store supplies the chosen number's model and the
 * simulated answer supplies the accounts, so both sources are covered.
 */
import { waitFor } from '@testing-library/react-native';

import { setUserContext, storeToken } from '@/core/store';
import { account } from '@/test/account';
import { renderScreen } from '@/test/renderScreen';

import { useOwnershipRestrictionAlert } from './useOwnershipRestrictionAlert';

const managed = account('1', { ownershipModel: 'managed' });
const restricted = account('2', { ownershipModel: 'restricted' });
const own = account('3', { ownershipModel: 'owner' });

test('a refusal is put down to the owner only where the number or account belongs to somebody else', async () => {
  // `Probe` stores the hook's result at each render, so later calls see the accounts once they
  // have arrived.
  let alert!: ReturnType<typeof useOwnershipRestrictionAlert>;
  const Probe = () => {
    alert = useOwnershipRestrictionAlert();
    return null;
  };
  renderScreen(<Probe />, {
    actions: [
      storeToken({ access_token: 'TOKEN', refresh_token: 'REFRESH', expires_in: 300 }),
      setUserContext({ msisdn: '48600100102', ownershipModel: 'restricted' }),
    ],
    answers: { 'GET /api/v1/sso/client': { accounts: [managed, restricted, own] } },
  });
  // Until the accounts load, a lookup by number finds no model, and the third answer below would
  // be false.
  await waitFor(() => expect(alert.ownershipModelForMsisdn('600 100 101')).toBe('managed'));

  // With a number, only `restricted` counts, so the managed one gives false; with an account,
  // `isShared` decides, so the managed one gives true.
  const answers = [
    alert.shouldShowOwnershipRestrictionAlert(403),
    alert.shouldShowOwnershipRestrictionAlert(500),
    alert.shouldShowOwnershipRestrictionAlert(403, '48600100102'),
    alert.shouldShowOwnershipRestrictionAlert(403, '48600100101'),
    alert.shouldShowOwnershipRestrictionAlert(403, '48600999999'),
    alert.shouldShowOwnershipRestrictionAlertAccount(403, managed),
    alert.shouldShowOwnershipRestrictionAlertAccount(403, own),
    alert.shouldShowOwnershipRestrictionAlertAccount(500, restricted),
  ];
  expect(answers).toEqual([true, false, true, false, false, true, false, false]);
});
