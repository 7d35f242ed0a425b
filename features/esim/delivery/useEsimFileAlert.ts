import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';

/** Offers the document once more to whoever is about to do without it. */
export function useEsimFileAlert() {
  const { t } = useTranslation('EsimFileView');
  const showAlert = (
    onDownload: () => void,
    onLeave: () => void,
    leaveText = t('Alert.Button.CloseAndExit'),
  ) =>
    showSystemAlert(t('Alert.Title'), t('Alert.Description'), [
      // Not "cancel": the back key would press it, and the document would be lost.
      { text: leaveText, style: 'destructive', onPress: onLeave },
      { text: t('Alert.Button.Download'), onPress: onDownload },
    ]);
  return { showAlert };
}
