/*
 * Shows one stored message with its link, if it has one, and two ways to delete it: a header icon
 * and a button below the text. Both end in the same removeAndPop, which ignores a second press and
 * closes the screen. Following the link neither deletes the message nor closes the screen.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { Box, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { DeleteNotificationIcon } from './DeleteNotificationIcon';
import { useSingleNotification } from './useSingleNotification';

/** A push message in full. */
export function NotificationMessageView({ route }: ScreenProps<'NotificationMessageView'>) {
  const { messageId } = route.params;
  const { t } = useTranslation('NotificationMessageView');
  const navigation = useAppNavigation();
  const { notification, hasLink, removeAndPop, redirect } = useSingleNotification(messageId);
  // An id that is not in the store gives no notification; the empty object then leaves title and
  // body undefined instead of throwing.
  const { title, body } = notification?.payload ?? {};

  // Lets the header icon reach the latest removeAndPop, while the effect below sets the header
  // only once per navigation object.
  const remove = useEffectEvent(removeAndPop);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <DeleteNotificationIcon size={24} onPress={() => remove()} />,
    });
  }, [navigation]);
  useEffect(() => console.info('Opened notification:', messageId), [messageId]);

  return (
    <ScrollContainer>
      <Box flexGrow={1}>
        {title && <AccessibilityTitle marginBottom={24}>{title}</AccessibilityTitle>}
        <Typography variant="bodyMedium1">{body}</Typography>
      </Box>
      <Box gap={16} marginTop={24}>
        {hasLink && <PrimaryButton onPress={redirect}>{t('Button')}</PrimaryButton>}
        <SecondaryButton onPress={removeAndPop}>{t('Remove')}</SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}
