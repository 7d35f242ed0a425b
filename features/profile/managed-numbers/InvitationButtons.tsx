import { useTranslation } from '@/core/i18n';
import { PrimaryButton, SecondaryButton } from '@/ui-kit';

import { useAnswerInvitationMutation } from '../api/connectedSubscriptions';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

/** Takes or declines a number that somebody wants to have looked after. */
export function InvitationButtons({ donor }: { donor: string }) {
  const { t } = useTranslation('ManageNumbersView');
  const [, send] = useManageNumbersDataActor();
  const { mutate, isLoading } = useAnswerInvitationMutation();

  const answer = (status: 'accepted' | 'rejected') => {
    const result = status === 'accepted' ? 'ManageNumber' : 'ManageSharedNumberCancel';
    mutate(
      { msisdn: donor, status },
      { onSuccess: () => send(`${result}Success`), onError: () => send(`${result}Error`) },
    );
  };
  return (
    <>
      <PrimaryButton marginBottom={16} isLoading={isLoading} onPress={() => answer('accepted')}>
        {t('ButtonSave')}
      </PrimaryButton>
      <SecondaryButton isLoading={isLoading} onPress={() => answer('rejected')}>
        {t('ButtonCancel')}
      </SecondaryButton>
    </>
  );
}
