import { useTranslation } from '@/core/i18n';
import { CloseIcon, TouchableOpacity } from '@/ui-kit';

interface DeleteNotificationIconProps {
  size: number;
  /** Room around the sign that belongs to the button. */
  padding?: number;
  /** Tells a screen reader which message goes. */
  notificationTitle?: string;
  onPress: () => void;
}

export function DeleteNotificationIcon({
  size,
  padding = 0,
  notificationTitle = '',
  onPress,
}: DeleteNotificationIconProps) {
  const { t } = useTranslation('CustomerServiceInboxView');
  return (
    <TouchableOpacity
      accessibilityLabel={`${t('DeleteMessage')} ${notificationTitle}`.trim()}
      onPress={onPress}
    >
      <CloseIcon width={size} height={size} margin={padding} />
    </TouchableOpacity>
  );
}
