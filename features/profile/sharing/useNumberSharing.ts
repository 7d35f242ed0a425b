import { failBeforeOrder, readApiError, type ApiErrorCode } from '@/core/api';
import { cleanUpMsisdn } from '@/core/format';
import { useSubmission } from '@/shell/forms';

import {
  useSSOConnectedSubscriptionMutation,
  useSSOConnectedSubscriptionsDataQuery,
  type ShareDataScope,
} from '../connectedSubscriptions';
import { useSharingDataActor } from './useSharingDataActor';

const isSame = (one: string, other: string) => cleanUpMsisdn(one) === cleanUpMsisdn(other);

type ShareWish = ShareDataScope & { otp?: string };

/** Sends the invitation. What the screen does not answer itself ends the flow's step with its result. */
export function useNumberSharing(answers: (code: ApiErrorCode | undefined, wish: ShareWish) => boolean) {
  const [{ context }, send] = useSharingDataActor();
  const number = context.selectedNumberToShare;
  const { refetch } = useSSOConnectedSubscriptionsDataQuery({ enabled: false });
  const { key, run: invite } = useSSOConnectedSubscriptionMutation(number);
  const { submit, isSubmitting } = useSubmission(
    {
      key,
      // Nobody is invited without a code.
      run: (wish: ShareWish) => (wish.otp ? invite(wish) : invite(wish).catch(failBeforeOrder)),
    },
    {
      holds: true,
      // Somebody may look after the number now: its owner must not read that nobody does.
      ifUnknown: {
        place: 'numbers',
        find: async ({ recipient }) => {
          const { subscriptions = [] } = (await refetch()).data ?? {};
          return (
            subscriptions.some((one) => isSame(one.donor, number) && isSame(one.recipient, recipient)) ||
            undefined
          );
        },
      },
      onDone: () => send('Success'),
      onFailed: (error, wish) => {
        const { code } = readApiError(error);
        if (!answers(code, wish)) send({ type: 'OtpError', errorCode: code });
      },
    },
  );
  return { share: submit, isSharing: isSubmitting };
}
