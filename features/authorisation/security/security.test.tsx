import { notifyManager } from '@tanstack/react-query';
import { act, screen, waitFor } from '@testing-library/react-native';

import { savePinSaved, SSOLoginSubtype, storeToken, switchSsoLoginSubtype } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';

import { SecurityView } from './SecurityView';

// Answers arrive by themselves; what they change on the screen belongs to the test.
notifyManager.setNotifyFunction((notify) => act(notify));

const contactPath = 'GET /api/v1/sso/trusted-devices/verification-contact';

test.each([
  [
    'a person with a fingerprint reader',
    SSOLoginSubtype.INDIVIDUAL,
    'accepts',
    { email: '', msisdn: '48******101' },
    ['Odcisk palca', 'PIN', 'Zmień kod PIN', 'Zaufane urządzenia', 'Weryfikacja dwuetapowa', '48******101'],
  ],
  ['a business without a contact', SSOLoginSubtype.BUSINESS, 'none', {}, ['PIN', 'Zmień kod PIN']],
] as const)('%s sees the settings that apply', async (_who, subtype, biometrics, contact, expected) => {
  const { request } = renderScreen(<SecurityView />, {
    device: { biometrics },
    actions: [
      storeToken({ access_token: 'token', expires_in: 300 }),
      switchSsoLoginSubtype(subtype),
      savePinSaved(),
    ],
    answers: { [contactPath]: contact },
  });
  await waitFor(() => expect(request).toHaveBeenCalled());
  await act(() => Promise.resolve());
  const all = [
    'Odcisk palca',
    'PIN',
    'Zmień kod PIN',
    'Zaufane urządzenia',
    'Weryfikacja dwuetapowa',
    '48******101',
  ];
  expect(all.filter((text) => screen.queryByText(text, { includeHiddenElements: true }))).toEqual(expected);
});
