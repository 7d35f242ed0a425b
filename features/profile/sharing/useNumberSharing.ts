import { readApiError } from '@/core/api';

import { useShareNumberMutation, type ShareDataScope } from '../api/connectedSubscriptions';
import { useSharingDataActor } from './useSharingDataActor';

/** Sends the invitation. What the screen does not answer itself ends the flow's step with its result. */
export function useNumberSharing(answers: (code: string | undefined, scope: ShareDataScope) => boolean) {
  const [{ context }, send] = useSharingDataActor();
  const { mutate, isLoading } = useShareNumberMutation(context.selectedNumberToShare);

  const share = (scope: ShareDataScope, otp?: string) =>
    mutate(
      { ...scope, otp },
      {
        onSuccess: () => send('Success'),
        onError: (error) => {
          const { code } = readApiError(error);
          if (!answers(code, scope)) send({ type: 'OtpError', errorCode: code });
        },
      },
    );
  return { share, isSharing: isLoading };
}
