import { useTranslation } from '@/core/i18n';

import { Column } from '../Box';
import { SecondaryButton } from '../press/Button';
import { Typography } from '../text/Typography';

/** Stands in the place of what could not be loaded, on a screen that has more to show. */
export function LoadProblem({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation('DataLoadErrorView');
  return (
    <Column gap={16} marginTop={8} marginBottom={16}>
      <Typography variant="bodyMedium1">{t('Title')}</Typography>
      <SecondaryButton onPress={onRetry}>{t('Button.Try.Again')}</SecondaryButton>
    </Column>
  );
}
