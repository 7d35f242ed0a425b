/*
 * Presses through the acceptance of the regulations with a failing answer and checks where the
 * onboarding machine ends up. A 504 with an HTML body leaves it in RegulationsView, while a 500
 * with a JSON body takes it to DataLoadErrorView.
 */
import { notifyManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { storeToken } from '@/core/store';
import { loadConditions } from '@/shell/machines';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { RegulationsView } from './RegulationsView';

// Answers arrive by themselves; what they change on the screen belongs to the test.
notifyManager.setNotifyFunction((notify) => act(notify));

test.each([
  ['lost keeps the screen', new Response('<html>', { status: 504 }), 'RegulationsView'],
  ['a refusal ends the way in', Response.json({ status: 500 }, { status: 500 }), 'DataLoadErrorView'],
] as const)('an acceptance whose answer is %s', async (_what, answer, state) => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
  const { services } = renderScreen(
    <>
      <RegulationsView />
      <SystemAlertHost />
    </>,
    {
      actions: [storeToken({ access_token: 'token', expires_in: 300 })],
      answers: {
        'GET /api/v1/sso/statues': {
          version: '2',
          documents: [{ name: 'Regulamin', url: 'https://a.example' }],
        },
        'POST /api/v1/sso/statues': answer,
      },
    },
  );
  const { send, getState } = services.setupService;
  // The same order as in the app: conditions first, then Initialize.
  act(() => send([loadConditions({ isRegulationsAcceptationRequired: true }), 'Initialize']));
  fireEvent.press(await screen.findByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: /akceptuję/ }));
  // The machine is in RegulationsView before the press already, so the last check alone would pass
  // at once. Waiting for the error text proves that the answer has been dealt with.
  if (state === 'RegulationsView') await screen.findByText(/błąd techniczny/);
  await waitFor(() => expect(getState().matches(state)).toBe(true));
});
