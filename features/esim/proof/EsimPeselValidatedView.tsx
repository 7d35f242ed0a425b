import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { SuccessIcon, Typography } from '@/ui-kit';

/** The PESEL is free. */
export function EsimPeselValidatedView() {
  const { t } = useTranslation('EsimPeselValidatedView');
  const navigation = useAppNavigation();
  return (
    <ResultScreen
      icon={<SuccessIcon accessibilityLabel={t('accessible:SuccessIcon')} />}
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
