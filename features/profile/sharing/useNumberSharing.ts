import { readApiError, type ApiErrorCode } from '@/core/api';
import { useSubmission } from '@/shell/forms';

import { useSSOConnectedSubscriptionMutation, type ShareDataScope } from '../connectedSubscriptions';
import { useSharingDataActor } from './useSharingDataActor';

/** Sends the invitation. What the screen does not answer itself ends the flow's step with its result. */
export function useNumberSharing(
  answers: (code: ApiErrorCode | undefined, scope: ShareDataScope) => boolean,
) {
  const [{ context }, send] = useSharingDataActor();
  const { submit, isSubmitting } = useSubmission(
    useSSOConnectedSubscriptionMutation(context.selectedNumberToShare),
    {
      onDone: () => send('Success'),
      onFailed: (error, { otp: _otp, ...scope }) => {
        const { code } = readApiError(error);
        if (!answers(code, scope)) send({ type: 'OtpError', errorCode: code });
      },
    },
  );
  return { share: submit, isSharing: isSubmitting };
}
