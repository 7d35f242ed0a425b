/*
 * Walks the onboarding machine through the set-up of a PIN or a finger and checks its state
 * against the stores. A confirmed PIN must leave both the PIN and the credentials in the secure
 * store, while a refused write must leave the customer on the same step. The later tests vary the
 * simulated device to see which method is offered and where a granted or cancelled finger leads.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { FeatureFlagsProvider } from '@/core/flags';
import {
  biometricsAuthenticationOption,
  deleteApplicationPin,
  getCredentialsFromStore,
  getPinFromStore,
  saveSsoFormCredentials,
  saveTemporaryApplicationPin,
  store,
} from '@/core/store';
import * as secureStore from '@/platform/secureStore';
import { loadConditions } from '@/shell/machines';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { BiometricsInfoView } from './BiometricsInfoView';
import { BiometricsSetupView } from './BiometricsSetupView';
import { PinSetupConfirmView } from './PinSetupConfirmView';

const anna = { username: 'anna@example.com', password: 'a-password', ssoLoginSubtype: 'Individual' } as const;
/**
 * Sent ahead of 'Initialize' in these tests, so that the machine knows its conditions before it
 * starts.
 */
const conditions = loadConditions({ isBiometricsProcessRequired: true, exitProcessOnSuccess: true });

const type = (pin: string) =>
  [...pin].forEach((digit) => fireEvent.press(screen.getByRole('button', { name: `Cyfra ${digit}` })));
/**
 * Five presses, one for each digit of a full PIN, as the key deletes one digit at a time.
 */
const clear = () =>
  [1, 2, 3, 4, 5].forEach(() =>
    fireEvent.press(screen.getByRole('button', { name: 'Wyczyść ostatnią wybraną cyfrę' })),
  );

// A PIN stored by an earlier test would make the check for null below fail.
beforeEach(() => {
  return store.dispatch(deleteApplicationPin());
});
// Undoes the spies on the secure store and the console, so that they do not reach the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Starts at the second entry: the first PIN, 12345, and the typed credentials are put into the
 * store directly. The alert host is rendered alongside so that alerts can be found on the screen.
 */
const confirmPin = () => {
  const view = renderScreen(
    <>
      <PinSetupConfirmView />
      <SystemAlertHost />
    </>,
    { actions: [saveSsoFormCredentials(anna), saveTemporaryApplicationPin({ pin: '12345' })] },
  );
  const { setupService } = view.services;
  // The machine takes the same steps as a customer who chose a PIN and typed it once.
  act(() => setupService.send([conditions, 'Initialize', 'ConfigurePin', 'InitialPinSet']));
  return { ...view, setupService };
};

test('a PIN is set when it was typed alike twice, with the credentials behind it', async () => {
  const { setupService } = confirmPin();
  type('54321');
  expect(screen.getByText(/Kody się nie zgadzają/)).toBeVisible();
  // The right PIN does not count yet: the five wrong digits still fill the pad, so the message
  // stays and nothing is stored.
  type('12345');
  expect(screen.getByText(/Kody się nie zgadzają/)).toBeVisible();
  expect(await getPinFromStore()).toBeNull();

  // With the wrong digits deleted, the same PIN is accepted.
  clear();
  type('12345');
  await waitFor(() =>
    expect(setupService.getState().matches('BiometricsSetupGroup.BiometricsResultView')).toBe(true),
  );
  expect(await getPinFromStore()).toBe('12345');
  // The credentials are stored as JSON text and must match the ones from the form in full.
  expect(JSON.parse((await getCredentialsFromStore()) ?? '')).toEqual(anna);
});

test('a PIN that the secure store refuses is not set, and the customer hears of it', async () => {
  const { setupService, getState } = confirmPin();
  // Spied on only after rendering, so the failure meets the write that follows the second entry.
  jest.spyOn(secureStore, 'writeSecret').mockRejectedValue(new Error('full'));
  type('12345');
  expect(await screen.findByText(/wystąpił błąd techniczny/)).toBeVisible();
  expect(setupService.getState().matches('BiometricsSetupGroup.PinSetupConfirmView')).toBe(true);
  // The flag must not claim a PIN that was never written.
  expect(getState().biometrics.biometricsPinSaved).toBe(false);
});

// Without biometrics the PIN is offered, and with them the finger; the button leads to the
// matching step.
test.each([
  ['none', 'Ustaw kod PIN', 'PinSetupView'],
  ['accepts', 'Włącz odcisk palca', 'BiometricsSetupView'],
] as const)('a device whose biometrics are "%s" offers: %s', async (biometrics, offer, next) => {
  const { services } = renderScreen(<BiometricsInfoView />, { device: { biometrics } });
  act(() => services.setupService.send([conditions, 'Initialize']));
  // The offer is awaited because the view stays empty until the device has named its option.
  fireEvent.press(await screen.findByText(offer));
  expect(services.setupService.getState().matches(`BiometricsSetupGroup.${next}`)).toBe(true);
});

// A cancelled finger ends the set-up without a result screen and is remembered as disabled.
test.each([
  ['accepts', 'BiometricsSetupGroup.BiometricsResultView', { userCredentialsSavedBiometrics: true }],
  ['cancelled', 'ExitProcess', { userCredentialsSavedBiometrics: false, biometricsDisabled: true }],
] as const)('a finger that the device %s leads to %s', async (biometrics, next, saved) => {
  // Keeps warnings out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  const { services, getState } = renderScreen(
    <FeatureFlagsProvider>
      <BiometricsSetupView />
    </FeatureFlagsProvider>,
    {
      device: { biometrics },
      actions: [saveSsoFormCredentials(anna), biometricsAuthenticationOption({ option: 'FINGERPRINT' })],
    },
  );
  act(() => services.setupService.send([conditions, 'Initialize', 'ConfigureBiometrics']));
  await waitFor(() => expect(services.setupService.getState().matches(next)).toBe(true));
  expect(getState().biometrics).toMatchObject(saved);
});
