import { useTranslation } from '@/core/i18n';
import { PrimaryButton, SecondaryButton } from '@/ui-kit';

import {
  isOwnShared,
  useEndConnectionMutation,
  type ConnectedSubscription,
} from '../api/connectedSubscriptions';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

/** Ends the looking after, or takes an invitation back. */
export function EndButton({ connection }: { connection: ConnectedSubscription }) {
  const { t } = useTranslation('ManageNumbersView');
  const [, send] = useManageNumbersDataActor();
  const { mutate, isLoading } = useEndConnectionMutation();
  const isPending = connection.status === 'pending';
  const Button = isPending ? SecondaryButton : PrimaryButton;

  const end = () => {
    const result = isOwnShared(connection) ? 'SharedNumber' : 'ManageNumber';
    mutate(connection, {
      onSuccess: () => send(`${result}Success`),
      onError: () => send(`${result}Error`),
    });
  };
  return (
    <Button isLoading={isLoading} onPress={end}>
      {t(isPending ? 'ButtonCancel' : 'ButtonDelete')}
    </Button>
  );
}
