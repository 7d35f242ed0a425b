import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { openAppSettings } from '@/platform/appLinks';
import { requestPermission } from '@/platform/push';

/** Asks for the permission once more, then shows where the customer can give or take it. */
export function useNotificationSettings() {
  const { t } = useTranslation('SettingsAccountView');

  const open = async () => {
    try {
      await requestPermission();
    } catch (error) {
      return console.error('The permission for notifications cannot be asked for', error);
    }
    try {
      await openAppSettings();
    } catch (error) {
      console.error('Not possible to open settings window', error);
      showSystemAlert(t('Alert.Title'), t('Alert.Description'), [{ text: t('Alert.Ok'), style: 'cancel' }]);
    }
  };
  return () => void open();
}
