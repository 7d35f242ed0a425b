/*
 * Renders the screen for an administrator's link and answers the question that it asks. Nothing
 * may be stored before a yes, a confirmed token opens the session, and a no or a refused token
 * leaves nothing behind. The alert host is rendered beside the screen so that the question's
 * buttons can be found and pressed as text. Each render starts with a logout, because the tests
 * share one store.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { logout, saveDeviceId, store } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { AdminLoginView } from './AdminLoginView';

const link = {
  access_token: 'secret-token',
  login_type: 'sso',
  company_id: 'SV',
  login: 'ewa',
  expires_in: '300',
};
const answers = {
  'GET /api/v1/sso/trusted-device/device': { state: 'trusted' },
  'GET /api/v1/sso/trusted-devices/verification-contact': { msisdn: '48600300101' },
  'GET /api/v1/sso/authorized-accounts': { accounts: [] },
};

const open = (params: Record<string, unknown>, known = answers as object) => {
  const log = jest.spyOn(console, 'info').mockImplementation();
  const actions = [logout(), saveDeviceId('device')];
  const view = renderScreen(
    <>
      <AdminLoginView route={{ params: params as Record<string, string> }} />
      <SystemAlertHost />
    </>,
    { actions, answers: { ...known } },
  );
  return { ...view, log };
};

test('the session opens after a yes, once the operator has confirmed the token', async () => {
  const { log } = open(link);
  expect(store.getState().auth.tokenData).toBeUndefined();
  fireEvent.press(screen.getByText('Otwórz konto'));
  await waitFor(() => expect(store.getState().auth.loggedIn).toBe(true));
  // Follows from the link: "sso" does not begin with "b2b", so the subtype is Individual; the
  // company is SV as given; and the login "ewa" becomes the userAppId.
  expect(store.getState()).toMatchObject({
    auth: { ssoLoginSubtype: 'Individual', currentCompanyContext: 'SV', tokenData: link },
    ssoAuthorization: { isAuthorizationNeeded: true },
    notifications: { userAppId: 'ewa' },
  });
  // useAdminLogin logs the login type and the company of the session, and the token must not slip
  // into that line.
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret-token');
});

test('after a no, or with a token that the operator refuses, nothing of it is left', async () => {
  const { services } = open(link);
  fireEvent.press(screen.getByText('Anuluj'));
  expect(services.loginService.getState().matches('SSOLoginView')).toBe(true);

  // Without known answers the checks cannot confirm the token, although it was stored for them;
  // the error path has to drop it again.
  open(link, {});
  fireEvent.press(screen.getAllByText('Otwórz konto').at(-1)!);
  expect(await screen.findByText('Wystąpił błąd techniczny')).toBeTruthy();
  expect(store.getState().auth).toMatchObject({ loggedIn: false, tokenData: undefined });
});

// The last case stands for a name given twice in the link: the list is no text, so adminSession
// reads it as an empty token and gives null.
test.each([{}, { login_type: 'sso' }, { access_token: ['a', 'b'], login_type: 'sso' }])(
  'a link that lacks what it needs says so: %p',
  (params) => {
    open(params);
    expect(screen.getByText('Wystąpił błąd techniczny')).toBeTruthy();
  },
);
