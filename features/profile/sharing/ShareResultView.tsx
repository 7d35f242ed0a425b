/*
 * Tells how the invitation ended, by the state of the sharing flow: its Error state shows a
 * reason, otherwise the success names both numbers. The error code in the context picks the text.
 * The button sends TryAgain after an error and Next after a success, and the flow decides where
 * that leads.
 */
import type { ApiErrorCode } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { Typography } from '@/ui-kit';

import { useSharingDataActor } from './useSharingDataActor';

/**
 * Parts of translation keys for the refusals that have a text of their own. Codes left out here
 * fall back to the Default text.
 */
const reasons: Partial<Record<ApiErrorCode, string>> = {
  account_not_supported: 'AccountNotSupported',
  subscription_already_shared: 'SubscriptionAlreadyShared',
  account_not_authorized: 'AccountNotAuthorized',
  too_many_connected_numbers: 'TooManyConnectedNumbers',
};

/** The invitation is on its way, or why it is not. */
export function ShareResultView() {
  const { t } = useTranslation('ShareResultView');
  const [{ context, matches }, send] = useSharingDataActor();
  const { selectedNumberToShare, shareContactFor, errorCode } = context;

  if (matches('ShareResultView.Error')) {
    // With account_not_supported the title's key is Error.AccountNotSupported.Title and the button
    // is Button.Error. With client_locked, or no code, reason is undefined: the key is
    // Error.Default.Title and the button has the same text as after a success.
    const reason = errorCode && reasons[errorCode];
    return (
      <ResultScreen
        icon={<OutcomeIcon isDone={false} />}
        title={t(`Error.${reason ?? 'Default'}.Title`)}
        button={t(reason ? 'Button.Error' : 'Button.Success')}
        onPress={() => send('TryAgain')}
      >
        {t(`Error.${reason ?? 'Default'}.Subtitle`)}
      </ResultScreen>
    );
  }
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t('Title')}
      button={t('Button.Success')}
      onPress={() => send('Next')}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        <Trans
          ns="ShareResultView"
          i18nKey="Description"
          values={{
            msisdnSharedFor: formatMsisdn(shareContactFor?.msisdn),
            selectedNumberToShare: formatMsisdn(selectedNumberToShare),
          }}
          components={[
            <Typography key="recipient" variant="bodyMedium2" />,
            <Typography key="donor" variant="bodyMedium2" />,
          ]}
        />
      </Typography>
    </ResultScreen>
  );
}
