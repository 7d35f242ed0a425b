/*
 * Builds the closing screens of a reset, each with its own full layout around ResultScreen. What
 * they have in common is the handler from useReturnToLogin: it clears the address and code from
 * the store, then sends LoginViaSSO.
 */
import { useTranslation } from '@/core/i18n';
import { saveEmail, saveOtp, useAppDispatch } from '@/core/store';
import { ResultScreen } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';
import { ErrorIcon, SuccessIcon, Typography } from '@/ui-kit';

/** Back to the login form, with nothing of this reset left behind. */
function useReturnToLogin() {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  // Created anew on each render and run on the press. The screens call the hook straight in their
  // JSX, which holds as long as that JSX is returned unconditionally.
  return () => {
    // Clearing comes first, so that the login machine's listeners meet a store without the
    // finished reset's data.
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

/**
 * Differs from the success screen in its icon and in the key of its button, ButtonRenewal.
 */
export function NewPasswordErrorView() {
  const { t } = useTranslation('NewPasswordErrorView');
  return (
    <ResultScreen
      icon={<ErrorIcon accessibilityLabel={t('accessible:ErrorIcon')} />}
      title={t('Title')}
      button={t('ButtonRenewal')}
      onPress={useReturnToLogin()}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Subtitle')}
      </Typography>
    </ResultScreen>
  );
}

/**
 * Splits its explanation into two paragraphs of different size, hence the keys Description.Top and
 * Description.Bottom instead of one Subtitle.
 */
export function LinkExpiredView() {
  const { t } = useTranslation('LinkExpiredView');
  return (
    <ResultScreen
      icon={<ErrorIcon accessibilityLabel={t('accessible:ErrorIcon')} />}
      title={t('Title')}
      button={t('ButtonRenewal')}
      onPress={useReturnToLogin()}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Description.Top')}
      </Typography>
      <Typography variant="bodyMedium2" textAlign="center">
        {t('Description.Bottom')}
      </Typography>
    </ResultScreen>
  );
}
