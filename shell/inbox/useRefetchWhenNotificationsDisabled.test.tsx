/*
 * Leaves a list for another screen, comes back and counts the requests that follow. The list's
 * query and the hook share one key, as the hook finds the data by its hash.
 */
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { notifyManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { api, getFrom, useApiQuery } from '@/core/api';
import { setPermission, storeToken } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';
import { PrimaryButton } from '@/ui-kit';

import { useRefetchWhenNotificationsDisabled } from './useRefetchWhenNotificationsDisabled';

// Query results arrive outside the test's own actions, so each notification runs in act for React
// to apply it.
notifyManager.setNotifyFunction((notify) => act(notify));

interface Screens extends Record<string, undefined> {
  List: undefined;
  Details: undefined;
}
type Props = NativeStackScreenProps<Screens>;

const key = ['devices'];
const Stack = createNativeStackNavigator<Screens>();

function List({ navigation }: Props) {
  useApiQuery(
    key,
    getFrom(() => api`/api/v1/sso/trusted-devices`),
  );
  useRefetchWhenNotificationsDisabled(key);
  return <PrimaryButton onPress={() => navigation.navigate('Details')}>Open</PrimaryButton>;
}
const Details = ({ navigation }: Props) => (
  <PrimaryButton onPress={() => navigation.goBack()}>Back</PrimaryButton>
);

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The columns after the name are the permission, the number of the answer that differs, and the
// requests expected.
test.each([
  ['is not told of changes asks three times', false, undefined, 3],
  ['finds a change stops asking', false, 2, 2],
  ['is told of changes does not ask', true, undefined, 0],
])('whoever comes back and %s', async (_who, mayNotify, changesAt, asked) => {
  // The token lasts 300 seconds and the test lets 160 pass, so it does not expire on the way.
  const { request } = renderScreen(
    <Stack.Navigator>
      <Stack.Screen name="List" component={List} />
      <Stack.Screen name="Details" component={Details} />
    </Stack.Navigator>,
    {
      actions: [storeToken({ access_token: 'token', expires_in: 300 }), setPermission(mayNotify)],
      answers: { 'GET /api/v1/sso/trusted-devices': { devices: [] } },
    },
  );
  fireEvent.press(screen.getByText('Open'));
  await wait(60_000);

  let answers = 0;
  // Replaced only now, so the first load is not counted. With a change at 2, the first answer
  // still equals the cached empty list and the second ends the asking.
  request.mockImplementation(() => {
    answers += 1;
    return Promise.resolve(Response.json({ devices: answers === changesAt ? [{ id: 'new' }] : [] }));
  });
  fireEvent.press(screen.getByText('Back'));
  // Three requests need two pauses of 20 seconds; the rest of the 100 would reveal a fourth.
  await wait(100_000);
  expect(answers).toBe(asked);
});
