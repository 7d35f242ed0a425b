/*
 * Reports a passed PESEL check and leads on to `ESimConfirmationView`, where the exchange is
 * ordered; it sends no request of its own.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

/** The PESEL is free. */
export function EsimPeselValidatedView() {
  const { t } = useTranslation('EsimPeselValidatedView');
  const navigation = useAppNavigation();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t('Title')}
      button={t('Button')}
      onPress={() => navigation.navigate('ESimConfirmationView')}
    >
      {t('Description')}
    </ResultScreen>
  );
}
