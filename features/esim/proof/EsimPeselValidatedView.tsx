import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { Typography } from '@/ui-kit';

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
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Description')}
      </Typography>
    </ResultScreen>
  );
}
