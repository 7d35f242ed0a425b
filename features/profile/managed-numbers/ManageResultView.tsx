/*
 * Words the result of a change from the flow's state and the connection in its context. The state
 * tells success from failure and a declined invitation from the rest; the connection tells an
 * accepted number from a removed one.
 */
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { isOwnShared } from '../connectedSubscriptions';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

/** Whether a number has been taken, declined or given up. */
export function ManageResultView() {
  const { t } = useTranslation('ManageNumberResultView');
  const [{ context, matches }, send] = useManageNumbersDataActor();
  const { connection } = context;
  if (!connection) return null;

  const isDeclined = matches('ManageSharedNumberCancelResult');
  const isOwn = isOwnShared(connection);
  // The context keeps the connection as it was when chosen, so an invitation still reads as
  // pending here after it was accepted.
  const isTaken = !isOwn && connection.status === 'pending';
  // A pending number of somebody else gives Confirm, or Cancel if declined; an active one gives
  // Removed, and so does an own number, even a pending one.
  const change = isDeclined ? 'Cancel' : isTaken ? 'Confirm' : 'Removed';
  const hasFailed =
    matches('ManageNumberResult.Error') ||
    matches('SharedNumberResult.Error') ||
    matches('ManageSharedNumberCancelResult.Error');
  const outcome = hasFailed ? 'Error' : 'Success';
  // An own number needs its own text, which names the recipient as well. Failures share one text.
  const consequence = hasFailed ? 'Error' : isOwn ? 'Removed.Shared.Success' : `${change}.Success`;

  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={!hasFailed} />}
      title={t(`Title.${change}.${outcome}`)}
      button={t(`Title.${outcome}.Button`)}
      onPress={() => send('Next')}
    >
      {isDeclined && !hasFailed
        ? null
        : t(`Subtitle.${consequence}`, {
            msisdn: formatMsisdn(isOwn ? connection.recipient : connection.donor),
            msisdnShared: formatMsisdn(connection.donor),
          })}
    </ResultScreen>
  );
}
