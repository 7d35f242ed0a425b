import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { storeToken, useAppDispatch } from '@/core/store';
import { showSystemAlert } from '@/platform/alert';
import { useLoginActor } from '@/shell/machines';
import { useBackPress } from '@/shell/navigation';

import { adminSession, type AdminLoginDeepLinkParams } from './adminSession';
import { openSession } from '../openSession';
import { useAttempt, type Attempt } from '../useAttempt';
import { useSessionChecks } from '../useSessionChecks';

/** Opens a customer's session with the token that a link carries, once the operator has confirmed it. */
export function useAdminLogin(params: AdminLoginDeepLinkParams) {
  const { t } = useTranslation('AdminLoginView');
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const { runChecks, dropToken } = useSessionChecks();
  const { attempt } = useAttempt(dropToken);
  const [startedAt] = useState(Date.now);
  const [session] = useState(() => adminSession(params));
  const [error, setError] = useState(!session);

  const open = async (own: Attempt) => {
    if (!session) return;
    console.info(`[loginAsAdmin]: ${session.loginType} ${session.company}`);
    send(['ToLoginForm', 'TryLogin']);
    dispatch(storeToken(session.token));
    try {
      if (!(await runChecks(session.checks, own))) return;
      session.actions(startedAt).forEach((action) => dispatch(action));
      send('LoginSuccess');
      await openSession(session.login);
    } catch {
      if (own.isOver) return;
      dropToken();
      setError(true);
    }
  };

  /** Anybody can write a link: the person at the device decides. */
  const ask = useEffectEvent(() => {
    if (!session) return;
    // A link that was tapped twice asks twice: by the second answer the account may be opening.
    const refuse = () => void attempt(() => Promise.resolve(send('ToLoginForm')));
    showSystemAlert(t('Question.Title'), t('Question.Description', { login: session.login }), [
      { text: t('Question.Cancel'), style: 'cancel', onPress: refuse },
      { text: t('Question.Accept'), onPress: () => void attempt(open) },
    ]);
  });
  useEffect(() => ask(), []);

  const leave = useCallback(() => void send('ToLoginForm'), [send]);
  // The machine has no way back from a sign-in that is under way.
  useBackPress(useCallback(() => void (error && leave()), [error, leave]));

  return { error, leave };
}
