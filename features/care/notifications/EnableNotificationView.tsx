/*
 * Invites the customer to turn notifications on, in the operator's words where there are any and
 * in translated ones elsewhere. The exported view takes the content query and both actions from
 * useNotification and hands them to Invitation, which only draws and calls back. Each text falls
 * back on its own, so a query that ends without data still gives a complete screen.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { type EnableNotificationContent } from '@/shell/device';
import { useNotification } from '@/shell/inbox';
import {
  accessibleGroup,
  Box,
  PrimaryButton,
  ScrollContainer,
  SecondaryButton,
  SkeletonTile,
  TarvikIcon,
  Typography,
  UnorderedList,
  UnorderedListItem,
} from '@/ui-kit';

const reasons = ['Reason.1', 'Reason.2', 'Reason.3', 'Reason.4'] as const;

interface InvitationProps {
  /** What the operator wants said; the rest has built-in texts. */
  content?: EnableNotificationContent;
  onEnable: () => void;
  onCancel: () => void;
}

function Invitation({ content = {}, onEnable, onCancel }: InvitationProps) {
  const { t } = useTranslation('EnableNotificationView');
  // Only a missing list falls back to the built-in reasons. With points [] the map gives [], which
  // ?? keeps, so no reasons are listed.
  const points = content.points?.map((point) => point.content) ?? reasons.map((reason) => t(reason));
  return (
    <ScrollContainer>
      <TarvikIcon width={111} height={32} accessibilityLabel={t('Icon')} />
      <AccessibilityTitle marginVertical={24}>{content.title ?? t('Title')}</AccessibilityTitle>
      <Box {...accessibleGroup}>
        <Typography variant="bodyMedium1" marginBottom={24}>
          {content.content ?? t('Description')}
        </Typography>
        <Typography variant="bodyMedium2" marginBottom={16}>
          {content.pointsHeader ?? t('Reasons')}
        </Typography>
        <UnorderedList spacing={8}>
          {points.map((point, index) => (
            <UnorderedListItem key={index}>{point}</UnorderedListItem>
          ))}
        </UnorderedList>
      </Box>
      <Box flex={1} minHeight={24} />
      <Box gap={16}>
        <PrimaryButton onPress={onEnable}>{t('Button.Enable')}</PrimaryButton>
        <SecondaryButton onPress={onCancel}>{t('Button.Cancel')}</SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}

/** Asks the customer to allow notifications. */
export function EnableNotificationView() {
  const { enableNotification, disableNotification, enableNotificationQuery } = useNotification();
  // Without this wait the built-in texts would show first and then change to the operator's under
  // the customer's eyes.
  if (enableNotificationQuery.isLoading) {
    return (
      <ScrollContainer>
        <SkeletonTile />
      </ScrollContainer>
    );
  }
  return (
    <Invitation
      content={enableNotificationQuery.data}
      onEnable={() => void enableNotification()}
      onCancel={disableNotification}
    />
  );
}
