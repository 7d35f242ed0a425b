/*
 * Builds the closing screens of a reset: one for success and two for failure, which share the
 * frame ResetFailed. Their buttons run the same handler, which empties the saved address and code
 * and then sends LoginViaSSO to the login machine.
 */
import type { ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import { saveEmail, saveOtp, useAppDispatch } from '@/core/store';
import { ResultScreen } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';
import { ErrorIcon, SuccessIcon, Typography } from '@/ui-kit';

/** Back to the login form, with nothing of this reset left behind. */
function useReturnToLogin() {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  // The hooks above run during render; this function runs on the press. Calling useReturnToLogin
  // inside the JSX is therefore a hook call too and must not become conditional.
  return () => {
    // The store is emptied before the event goes out, so whatever reacts to it no longer finds the
    // old address or code.
    dispatch(saveEmail({ email: '' }));
    dispatch(saveOtp({ otpCode: '' }));
    send('LoginViaSSO');
  };
}

export function NewPasswordSuccessView() {
  const { t } = useTranslation('NewPasswordSuccessView');
  return (
    <ResultScreen
      icon={<SuccessIcon accessibilityLabel={t('Icon.Success')} />}
      title={t('Title')}
      button={t('ButtonLogin')}
      onPress={useReturnToLogin()}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Subtitle')}
      </Typography>
    </ResultScreen>
  );
}

interface ResetFailedProps {
  /**
   * Doubles as the namespace of the texts, so a further view needs a Title and a ButtonRenewal of
   * its own.
   */
  view: 'NewPasswordErrorView' | 'LinkExpiredView';
  children: ReactNode;
}

/**
 * Supplies icon, title and button; the explanation comes in as children, because the two views
 * differ in its keys and number of paragraphs.
 */
function ResetFailed({ view, children }: ResetFailedProps) {
  const { t } = useTranslation(view);
  return (
    <ResultScreen
      icon={<ErrorIcon accessibilityLabel={t('accessible:ErrorIcon')} />}
      title={t('Title')}
      button={t('ButtonRenewal')}
      onPress={useReturnToLogin()}
    >
      {children}
    </ResultScreen>
  );
}

export function NewPasswordErrorView() {
  const { t } = useTranslation('NewPasswordErrorView');
  return (
    <ResetFailed view="NewPasswordErrorView">
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Subtitle')}
      </Typography>
    </ResetFailed>
  );
}

export function LinkExpiredView() {
  const { t } = useTranslation('LinkExpiredView');
  return (
    <ResetFailed view="LinkExpiredView">
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Description.Top')}
      </Typography>
      <Typography variant="bodyMedium2" textAlign="center">
        {t('Description.Bottom')}
      </Typography>
    </ResetFailed>
  );
}
