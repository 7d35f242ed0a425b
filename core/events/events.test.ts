/*
 * Covers the events from the builders up to the request. The first tests give a publisher a fake
 * send function and compare the body it would produce; the link and session time helpers are
 * called directly. The last two run the real hook against the mocked operator, to see what is sent
 * and how often the hook runs.
 */
import { act, waitFor } from '@testing-library/react-native';

import { logout, setUserContext, store } from '@/core/store';

import { lastRequest, operator, renderApiHook } from '../api/testing/renderApiHook';
import { createEventPublisher, type EventPublisher } from './createEventPublisher';
import type { UsageEvent } from './eventTypes';
import { formatSessionTime } from './formatSessionTime';
import { getRedirectInfo, publishNotificationClickEvent } from './notificationClick';
import { useEventPublisher } from './useEventPublisher';

/** The body of the event as the API would read it. */
function sentBy(publish: (publisher: EventPublisher) => unknown) {
  const send = jest.fn((_event: UsageEvent) => Promise.resolve());
  publish(createEventPublisher(send, '48600100200'));
  // Going through JSON drops undefined fields, as the real request does, so the tests compare only
  // what would be sent.
  return JSON.parse(JSON.stringify(send.mock.lastCall?.[0])) as unknown;
}

test('leaves out what says nothing', () => {
  expect(sentBy((it) => it.publishEventBasic('help_view', ''))).toEqual({ eventType: 'help_view' });
  // Null, an empty text and 0 all vanish, which leaves the event type alone.
  expect(sentBy((it) => it.publishMsisdnDetailsEvent('premium_rate_limit_view', null, '', 0))).toEqual({
    eventType: 'premium_rate_limit_view',
  });
  // The empty list stays, since it does not go through the filter; the undefined amount goes.
  expect(sentBy((it) => it.publishPaymentEvent('payment_click', 'dashboard', [], undefined, 'Blik'))).toEqual(
    {
      eventType: 'payment_click',
      paymentTapSource: 'dashboard',
      billAccountCodes: [],
      providerName: 'Blik',
    },
  );
});

test('a failed authorisation is told without what the customer typed', () => {
  const event = {
    eventType: 'sso_account_authorization',
    msisdn: '600100200',
    ssoAuthorizationType: 'PESEL',
    actionResult: { result: 'failure' },
  } as const;
  // Held in a variable, the extra fields pass the type check, so only the builder can keep them
  // out.
  const typed = { ...event, personalId: '12345678901', code: '1234' };
  expect(sentBy((it) => it.publishSsoAccountAuthorizationEvent(typed))).toEqual(event);
});

// A page's path is told without host or query, a bare host is told whole, and a link that is
// neither app nor web has no path.
test.each([
  ['app://InstallmentsView?source=push', 'app', 'InstallmentsView'],
  ['https://zorvo.example', 'web', 'https://zorvo.example'],
  ['https://zorvo.example/oferta?a=1', 'web', '/oferta'],
  ['tel:600100200', 'app', undefined],
])('the link %s leads to the %s, %s', (link, redirectType, redirectPath) =>
  expect(getRedirectInfo(link)).toEqual({ redirectType, redirectPath }),
);

test('a broken web address is told whole', () => {
  // Keeps the expected error out of the test output and lets the test check it.
  const error = jest.spyOn(console, 'error').mockImplementation();
  expect(getRedirectInfo('http://')).toEqual({ redirectType: 'web', redirectPath: 'http://' });
  expect(error).toHaveBeenCalledWith('URL parsing error:', expect.anything());
});

test('a tapped push message without a link opens the app', () => {
  // The empty link counts as none, and the missing path drops out of the JSON.
  expect(
    sentBy((it) => publishNotificationClickEvent(it, 'inbox', 'Nowy rachunek', '', it.contextMsisdn)),
  ).toEqual({
    eventType: 'push_notification_click',
    clickSource: 'inbox',
    notificationTitle: 'Nowy rachunek',
    redirectType: 'app',
    msisdn: '48600100200',
  });
});

// Negative and broken seconds end at 0, a part that is zero is left out, and 3725 seconds stay 62
// minutes because hours are not split off.
test.each([
  [-5, '0s'],
  [0.4, '0s'],
  [59, '59s'],
  [60, '1m'],
  [125, '2m i 5s'],
  [3725, '62m i 5s'],
])('a session of %d seconds lasted %s', (seconds, text) => expect(formatSessionTime(seconds)).toBe(text));

test('sends events while signed in', async () => {
  store.dispatch(setUserContext({ msisdn: '600100200' }));
  const { result } = renderApiHook(useEventPublisher);
  expect(result.current.contextMsisdn).toBe('600100200');

  act(() => result.current.publishEventBasic('help_view'));
  await waitFor(() => expect(operator).toHaveBeenCalled());
  expect(lastRequest()).toMatchObject({
    method: 'POST',
    url: '/api/v2/event',
    body: '{"eventType":"help_view"}',
  });

  store.dispatch(logout());
  await act(async () => {
    result.current.publishEventBasic('help_view');
    // Gives a request time to go out; without the wait the count below could be read too early.
    await new Promise((told) => setTimeout(told));
  });
  expect(operator).toHaveBeenCalledTimes(1);
});

test('a screen that reports something is not drawn anew for it', async () => {
  // The wrapper counts the runs of the hook: one for the first drawing and none for the event
  // sent.
  const useDrawn = jest.fn(useEventPublisher);
  const { result } = renderApiHook(() => useDrawn());
  await act(async () => {
    result.current.publishEventBasic('help_view');
    await new Promise((told) => setTimeout(told));
  });
  expect(operator).toHaveBeenCalledTimes(1);
  expect(useDrawn).toHaveBeenCalledTimes(1);
});
