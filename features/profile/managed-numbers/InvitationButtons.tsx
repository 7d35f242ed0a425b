/*
 * Submits the answer to an invitation and sends the flow to the result that belongs to it. Both
 * buttons use one submission, so both show loading whichever was pressed.
 */
import { useTranslation } from '@/core/i18n';
import { useSubmission } from '@/shell/forms';
import { PrimaryButton, SecondaryButton } from '@/ui-kit';

import {
  useSSOConnectedSubscriptionsInvitationMutation,
  type ConnectedSubscription,
  type InvitationAnswer,
} from '../connectedSubscriptions';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

/**
 * Declining has a result state of its own: 'rejected' with Success makes
 * ManageSharedNumberCancelSuccess, while 'accepted' makes ManageNumberSuccess.
 */
const resultOf = (answer: InvitationAnswer) =>
  answer === 'accepted' ? 'ManageNumber' : 'ManageSharedNumberCancel';

/** Takes or declines a number that somebody wants to have looked after. */
export function InvitationButtons({ connection }: { connection: ConnectedSubscription }) {
  const { t } = useTranslation('ManageNumbersView');
  const [, send] = useManageNumbersDataActor();
  const answering = useSSOConnectedSubscriptionsInvitationMutation(connection);
  const { submit, isSubmitting } = useSubmission(answering, {
    ifUnknown: { place: 'numbers' },
    // The answer comes back with the outcome, so no state has to remember which button was
    // pressed.
    onDone: (_done, answer) => send(`${resultOf(answer)}Success`),
    onFailed: (_error, answer) => send(`${resultOf(answer)}Error`),
  });
  return (
    <>
      <PrimaryButton marginBottom={16} isLoading={isSubmitting} onPress={() => submit('accepted')}>
        {t('ButtonSave')}
      </PrimaryButton>
      <SecondaryButton isLoading={isSubmitting} onPress={() => submit('rejected')}>
        {t('ButtonCancel')}
      </SecondaryButton>
    </>
  );
}
