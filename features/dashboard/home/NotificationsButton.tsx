/*
 * Draws the bell, whose label and mark tell whether something new has come, and leaves the press
 * to its caller. With push messages allowed the icon is greenOne in the dark theme and greenTwo in
 * the light one; otherwise it takes the text colour.
 */
import { useTranslation } from '@/core/i18n';
import { NotificationIcon, TouchableOpacity, useAppTheme, useReTheme } from '@/ui-kit';

interface NotificationsButtonProps {
  hasNew: boolean;
  /** Whether the phone may show push messages. */
  isEnabled: boolean;
  onPress: () => void;
}

export function NotificationsButton({ hasNew, isEnabled, onPress }: NotificationsButtonProps) {
  const { t } = useTranslation('MainView');
  const { color } = useReTheme().components.Typography;
  const { isDark } = useAppTheme();
  return (
    <TouchableOpacity
      accessibilityLabel={t(hasNew ? 'NewNotification.Button.Label' : 'Notification.Button.Label')}
      onPress={onPress}
    >
      <NotificationIcon
        size={36}
        notification={hasNew}
        fill={isEnabled ? (isDark ? 'greenOne' : 'greenTwo') : color}
      />
    </TouchableOpacity>
  );
}
