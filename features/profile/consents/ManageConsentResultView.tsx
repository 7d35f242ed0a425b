/*
 * Shows how a consent change ended, as the flow's state tells it, and leads on from there. After
 * success it also waits for the consent's resulting state, which comes from a separate query
 * result.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { Center, LoadingSpinner } from '@/ui-kit';

import { stateOf } from './api';
import { ConsentStateIcon } from './ConsentStateIcon';
import { useConsentsResult } from './useConsentsResult';
import { useConsentsActor } from './useConsentsActor';

/** Whether the operator has taken the change, and what it made of it. */
export function ManageConsentResultView() {
  const { t } = useTranslation('ManageConsentResultView');
  const [{ context, matches }, send] = useConsentsActor();
  const isAccepted = matches('ManageConsentResultView.Success');
  const { state, refetch } = useConsentsResult();
  // Read from the consent that the flow holds, not from the fetched state: if that one is
  // "selected", the title key is Title.Success.selected. Without a consent it falls to
  // not_selected.
  const wasGiven = context.consent && stateOf(context.consent) === 'selected';

  // The refetch is not awaited, so the flow moves on at once, whatever comes of it.
  const goOn = () => {
    void refetch();
    send(isAccepted ? 'Next' : 'TryAgain');
  };

  return (
    <ResultScreen
      icon={
        isAccepted ? (
          <Center height={64}>
            {state ? <ConsentStateIcon state={state} size={64} /> : <LoadingSpinner />}
          </Center>
        ) : (
          <OutcomeIcon isDone={false} />
        )
      }
      title={t(isAccepted ? `Title.Success.${wasGiven ? 'selected' : 'not_selected'}` : 'Title.Error')}
      button={t(isAccepted ? 'Title.Success.Button' : 'Title.Error.Button')}
      disabled={isAccepted && !state}
      onPress={goOn}
    />
  );
}
