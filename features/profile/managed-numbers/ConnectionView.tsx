/*
 * Shows the connection held by the flow, both for a number of the customer's own and for somebody
 * else's. Whose number it is decides which party is named and, together with the status, which
 * buttons appear. The buttons submit the change and report to the flow, so this view only reads.
 */
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useContacts } from '@/shell/contacts';
import { Box, ScrollContainer, Typography } from '@/ui-kit';

import { isOwnShared } from '../connectedSubscriptions';
import { EndButton } from './EndButton';
import { InvitationButtons } from './InvitationButtons';
import { PrivilegeComponent } from './PrivilegeComponent';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

/** One number that is looked after: by whom, how far, and how to change it. */
export function ConnectionView() {
  const { t } = useTranslation('ManageNumbersView');
  const { getContactName } = useContacts();
  const [{ context }] = useManageNumbersDataActor();
  const { connection } = context;
  // Nothing has been chosen yet. The hooks stay above this return, so that their order is the same
  // on each render.
  if (!connection) return null;

  const isOwn = isOwnShared(connection);
  // Pending is an invitation to answer only when the number is somebody else's. An own pending one
  // was offered by the customer and gets the EndButton.
  const isInvited = !isOwn && connection.status === 'pending';
  const other = isOwn ? connection.recipient : connection.donor;
  const name = getContactName(other);
  const subtitle = isOwn ? 'SharedNumber' : isInvited ? 'ManageNumberPending' : 'ManageNumber';

  return (
    <ScrollContainer>
      {name ? (
        <Typography variant="headline2" marginBottom={8}>
          {name}
        </Typography>
      ) : null}
      <AccessibilityTitle variant="bodyLarge1">
        {t(`${subtitle}.Subtitle`, {
          msisdn: formatMsisdn(other),
          msisdnShared: formatMsisdn(connection.donor),
        })}
      </AccessibilityTitle>
      <PrivilegeComponent {...connection} />
      <Box flex={1} minHeight={32} />
      {isInvited ? <InvitationButtons connection={connection} /> : <EndButton connection={connection} />}
    </ScrollContainer>
  );
}
