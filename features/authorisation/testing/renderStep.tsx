import { generateKeyPairSync } from 'node:crypto';

import { notifyManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { FeatureFlagsProvider } from '@/core/flags';
import { logIn, storeToken } from '@/core/store';
import { loadConditions, useOnboardingActor, type OnboardingEvent } from '@/shell/machines';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

// Answers arrive by themselves; what they change on the screen belongs to the test.
notifyManager.setNotifyFunction((notify) => act(notify));

const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const key = publicKey.export({ type: 'spki', format: 'pem' });

const start: OnboardingEvent[] = [
  loadConditions({
    isSSOAuthorizationProcessRequired: true,
    exitProcessOnSuccess: true,
    initialAuthorizationMsisdn: '48600100105',
  }),
  { type: 'Initialize' },
];

export const refusal = (code?: string, status = 400) =>
  Response.json({ status, errors: code ? [{ code }] : undefined }, { status });

type Action = NonNullable<NonNullable<Parameters<typeof renderScreen>[1]>['actions']>[number];

interface Step {
  /** What has led the flow here from its first choice. */
  events: OnboardingEvent[];
  actions?: Action[];
  answers?: Record<string, unknown>;
}

/** The flow stands where it should before the screen opens. */
function OnceStarted({ children }: { children: ReactElement }) {
  const [state] = useOnboardingActor();
  return state.matches('SSOAuthorizationProcess') ? children : null;
}

/** Draws one screen of the flow, for a customer who is signed in. */
export async function renderStep(screen: ReactElement, { events, actions = [], answers }: Step) {
  const shown = (
    <FeatureFlagsProvider>
      <OnceStarted>{screen}</OnceStarted>
      <SystemAlertHost />
    </FeatureFlagsProvider>
  );
  const view = renderScreen(shown, {
    actions: [logIn(), storeToken({ access_token: 'token', expires_in: 300 }), ...actions],
    answers: { 'GET /oauth/v1/login/key': { key }, ...answers },
  });
  const flow = view.services.setupService;
  await act(() => Promise.resolve(flow.send([...start, ...events])));
  return {
    ...view,
    flow,
    /** What the operator received, without what the app asks by itself. */
    sent: () =>
      (view.request.mock.calls as [string, { method?: string; body?: string }?][]).flatMap(
        ([url, { method, body } = {}]) =>
          method && method !== 'GET' && !url.includes('/event')
            ? [[`${method} ${url}`, JSON.parse(body ?? 'null') as Record<string, unknown>] as const]
            : [],
      ),
  };
}
