/*
 * Runs the automatic sign-in once it is allowed: a code is fetched over the network, exchanged for
 * a token, and the token is put in the store before the session opens. Each run belongs to an
 * attempt, which is asked after the long waits whether it is over, so that a late answer changes
 * nothing. Failures of any step end in one handler.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAuthMutation, useAutomaticLoginQuery } from '@/core/api';
import {
  CompanyContext,
  LoginType,
  resetAppMovedToBackground,
  storeToken,
  switchCurrentLoginContext,
  updateLoggedID,
  useAppDispatch,
} from '@/core/store';
import { useLoginActor } from '@/shell/machines';

import { navigateToNoInternetViewOnNetworkFail } from '../navigateToNoInternetViewOnNetworkFail';
import { openSession } from '../openSession';
import { useAttempt, type Attempt } from '../useAttempt';
import { withTimeLimit } from './withTimeLimit';

/**
 * In milliseconds, and for fetching the code only: the token request has no such limit here.
 */
const ANSWER_LIMIT = 10_000;

/** Lets the mobile network say who is calling, and signs that customer in. */
export function useAutomaticGrant(isAllowed: boolean) {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const { refetch: fetchCode } = useAutomaticLoginQuery(false);
  const { run: requestToken } = useAuthMutation();
  const { attempt } = useAttempt(() => undefined);

  const signIn = async (own: Attempt) => {
    const { data } = await withTimeLimit(fetchCode({ throwOnError: true }), ANSWER_LIMIT);
    if (own.isOver) return;
    if (!data?.code) throw new Error('The network did not say who is calling');
    const token = await requestToken({
      type: 'automatic',
      code: data.code,
      companyContext: CompanyContext.MRN,
    });
    // This wait comes before the check, so one check covers both the token request and the import.
    // From there to openSession nothing waits, and the store gets its changes in one go.
    const { digest } = await import('../digest');
    if (own.isOver) return;
    if (!token.access_token) throw new Error('The operator has granted nothing');

    dispatch(switchCurrentLoginContext(LoginType.AUTOMATIC));
    dispatch(updateLoggedID(digest(token.access_token)));
    dispatch(resetAppMovedToBackground());
    dispatch(storeToken(token));
    console.info('UpdateUserAppId automatically');
    await openSession(LoginType.AUTOMATIC);
  };

  const begin = useEffectEvent(() => {
    void attempt((own) =>
      signIn(own).catch(async (error: unknown) => {
        if (own.isOver) return;
        // Without a lost connection the context becomes SSO. That makes useAutomaticLogin answer
        // false, and AutomaticLoginView then leads on.
        const isOffline = await navigateToNoInternetViewOnNetworkFail(
          () => send('NetworkUnreachable'),
          error,
        );
        // It is not tried again before the next start: the customer goes on by hand.
        if (!isOffline) dispatch(switchCurrentLoginContext(LoginType.SSO));
      }),
    );
  });

  useEffect(() => {
    if (isAllowed) begin();
  }, [isAllowed]);
}
