import { useTranslation } from '@/core/i18n';
import { useSubmission } from '@/shell/forms';
import { PrimaryButton, SecondaryButton } from '@/ui-kit';

import {
  useSSOConnectedSubscriptionsInvitationMutation,
  type InvitationAnswer,
} from '../connectedSubscriptions';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

const resultOf = (answer: InvitationAnswer) =>
  answer === 'accepted' ? 'ManageNumber' : 'ManageSharedNumberCancel';

/** Takes or declines a number that somebody wants to have looked after. */
export function InvitationButtons({ donor }: { donor: string }) {
  const { t } = useTranslation('ManageNumbersView');
  const [, send] = useManageNumbersDataActor();
  const { submit, isSubmitting } = useSubmission(useSSOConnectedSubscriptionsInvitationMutation(donor), {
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
