/*
 * Submits the removal of a connection and reports the outcome to the flow.
 */
import { useTranslation } from '@/core/i18n';
import { useSubmission } from '@/shell/forms';
import { PrimaryButton, SecondaryButton } from '@/ui-kit';

import {
  isOwnShared,
  useSSOConnectedSubscriptionsRemovedMutation,
  type ConnectedSubscription,
} from '../connectedSubscriptions';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

/** Ends the looking after, or takes an invitation back. */
export function EndButton({ connection }: { connection: ConnectedSubscription }) {
  const { t } = useTranslation('ManageNumbersView');
  const [, send] = useManageNumbersDataActor();
  // Becomes the start of the event name: an own number gives SharedNumberSuccess or
  // SharedNumberError. It must fit the state that is open, because SharedNumberView does not
  // handle the ManageNumber events.
  const result = isOwnShared(connection) ? 'SharedNumber' : 'ManageNumber';
  const { submit, isSubmitting } = useSubmission(useSSOConnectedSubscriptionsRemovedMutation(connection), {
    ifUnknown: { place: 'numbers' },
    onDone: () => send(`${result}Success`),
    onFailed: () => send(`${result}Error`),
  });
  // While the invitation is unanswered there is nothing to delete yet, so the label speaks of
  // cancelling and the button is the secondary one.
  const isPending = connection.status === 'pending';
  const Button = isPending ? SecondaryButton : PrimaryButton;

  return (
    <Button isLoading={isSubmitting} onPress={() => submit()}>
      {t(isPending ? 'ButtonCancel' : 'ButtonDelete')}
    </Button>
  );
}
