import { readApiError } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { ssoAlerts, useAlert } from '@/shell/alerts';
import { useOnboardingActor } from '@/shell/machines';

/** Tells the operator that a number could not be proved, and how the app has put it to the customer. */
export function useFailureReport() {
  const [{ context }] = useOnboardingActor();
  const { publishSsoAccountAuthorizationEvent } = useEventPublisher();
  const { getAlertText } = useAlert();

  return (error: unknown, msisdn: string) => {
    const { code, type, status, traceId } = readApiError(error);
    const { title, subtitle: description } = getAlertText(code && ssoAlerts[code] ? code : 'default_error');
    publishSsoAccountAuthorizationEvent({
      eventType: 'sso_account_authorization',
      actionResult: {
        result: 'failure',
        error: { code, type, title, description },
        status,
        trace_id: traceId,
      },
      ssoAuthorizationType: context.ssoAuthorizationType,
      msisdn,
    });
  };
}
