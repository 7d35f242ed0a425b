import { waitFor } from '@testing-library/react-native';

import type { ClientAccount } from '@/core/api';
import { setUserContext, storeToken } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';

import { useOwnershipRestrictionAlert } from './useOwnershipRestrictionAlert';

const account = (billAccountCode: string, msisdn: string, ownershipModel?: string): ClientAccount => ({
  billAccountCode,
  type: 'Postpaid',
  ownershipModel,
  isAuthorized: true,
  subscriptions: [{ msisdn }],
  agreements: [],
});
const managed = account('1', '48600100101', 'managed');
const restricted = account('2', '48600100102', 'restricted');
const own = account('3', '48600100103');

test('a refusal is put down to the owner only where the number or account belongs to somebody else', async () => {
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
  await waitFor(() => expect(alert.ownershipModelForMsisdn('600 100 101')).toBe('managed'));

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
