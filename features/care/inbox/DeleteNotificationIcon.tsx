import { useTranslation } from '@/core/i18n';
import { CloseIcon, TouchableOpacity } from '@/ui-kit';

interface DeleteNotificationIconProps {
  size: number;
  /** Room around the sign that belongs to the button. */
  padding?: number;
  /** The same, where the room is not the button's own. */
  hitSlop?: number;
  /** Tells a screen reader which message goes. */
  notificationTitle?: string;
  onPress: () => void;
}

export function DeleteNotificationIcon({
  size,
  padding = 0,
  hitSlop,
  notificationTitle = '',
  onPress,
}: DeleteNotificationIconProps) {
  const { t } = useTranslation('CustomerServiceInboxView');
  return (
    <TouchableOpacity
      accessibilityLabel={`${t('DeleteMessage')} ${notificationTitle}`.trim()}
      hitSlop={hitSlop}
      onPress={onPress}
    >
      <CloseIcon width={size} height={size} margin={padding} />
    </TouchableOpacity>
  );
}
