/*
 * Renders the notification invitation against canned answers and a simulated device, then checks
 * its fallback texts and where its two buttons lead. The button tests also call reachPrompt, which
 * brings the setup service to the state that those buttons move on from. Reported events are read
 * from the bodies of the recorded requests, and device.opened tells whether the system settings
 * were opened.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { incrementNotificationFibonacciValue, logout, store, storeToken } from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { loadConditions, type FlowServices } from '@/shell/machines';
import { renderScreen } from '@/test/renderScreen';

import { EnableNotificationView } from './EnableNotificationView';

jest.spyOn(console, 'warn').mockImplementation();
// The store is shared by the whole file, so the token that open puts there must not reach the next
// test.
afterEach(() => void store.dispatch(logout()));

async function open(content: object | undefined, state: Partial<typeof device> = {}) {
  const answers = content && { 'GET /api/v1/content/enable-notification': content };
  const view = renderScreen(<EnableNotificationView />, {
    device: { opened: [], ...state },
    actions: [storeToken({ access_token: 'TOKEN' })],
    answers: { ...answers, 'POST /api/v2/event': {} },
  });
  // The skeleton has no such button, so finding it means that the content query has settled, with
  // or without data.
  await screen.findByRole('button', { name: 'Nie teraz' });
  // A function, because events go out after the press: each retry of waitFor joins the bodies sent
  // so far.
  const told = () => view.request.mock.calls.flatMap(([, options]) => (options?.body as string) ?? []).join();
  return { ...view, told };
}

/** The onboarding of a customer who needs nothing else, as it stands when it shows this screen. */
async function reachPrompt({ setupService }: FlowServices) {
  setupService.send([loadConditions(), 'Initialize']);
  await waitFor(() => expect(setupService.getState().value).toBe('EnableNotificationOnStartView'));
}

// An empty list of points counts as an answer and leaves no bullets, while a missing list brings
// the four built-in reasons.
test.each([
  ['a title alone', { title: 'Bądź na bieżąco' }, 'Bądź na bieżąco', 4],
  ['no reasons', { points: [] }, 'Włącz powiadomienia i bądź na bieżąco', 0],
  ['nothing', undefined, 'Włącz powiadomienia i bądź na bieżąco', 4],
])('the operator says %s', async (_case, content, title, reasons) => {
  await open(content);
  expect(screen.getByRole('header', { name: title })).toBeOnTheScreen();
  expect(screen.queryAllByText('•', { includeHiddenElements: true })).toHaveLength(reasons);
});

test('who declines goes home and is not asked by the system', async () => {
  const { services, told } = await open({});
  await reachPrompt(services);
  fireEvent.press(screen.getByRole('button', { name: 'Nie teraz' }));
  expect(services.setupService.getState().value).toBe('AuthenticatedHomeView');
  await waitFor(() => expect(told()).toContain('"action":"disabled"'));
  expect(device.opened).toEqual([]);
});

test('who wants messages but has refused them in the system is led to its settings', async () => {
  const { services, told } = await open({}, { pushPermission: 'denied' });
  // Not every sign-in asks: the next that does is the third.
  store.dispatch(incrementNotificationFibonacciValue());
  await reachPrompt(services);
  fireEvent.press(screen.getByRole('button', { name: 'Włącz powiadomienia' }));
  // Enabling is asynchronous, so the state is awaited here, whereas declining moves the service at
  // once.
  await waitFor(() => expect(services.setupService.getState().value).toBe('AuthenticatedHomeView'));
  await waitFor(() => expect(told()).toContain('"action":"enabled"'));
  expect(device.opened).toEqual(['app settings']);
});
