import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { showSystemAlert } from '@/platform/alert';
import { useEmail } from '@/shell/contacts';

/** A consent is missing without which no data may be changed: the customer can write to those who know more. */
export function useZG1Alert() {
  const { t } = useTranslation('ZG1Alert');
  const { onEmailPost } = useEmail();
  return {
    showZG1Alert: () =>
      showSystemAlert(t('Title'), t('Message'), [
        { text: t('CloseButton'), style: 'cancel' },
        { text: t('SendButton'), onPress: () => void onEmailPost(settings.dataProtectionEmail) },
      ]),
  };
}
