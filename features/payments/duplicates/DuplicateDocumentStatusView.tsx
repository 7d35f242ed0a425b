import { useLayoutEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { ErrorIcon, SuccessIcon, Typography } from '@/ui-kit';

/** What became of the order of duplicates. */
export function DuplicateDocumentStatusView({ route }: ScreenProps<'DuplicateDocumentStatusView'>) {
  const { t } = useTranslation('DuplicateDocumentStatusView');
  const navigation = useAppNavigation();
  const result = route.params.success ? 'Success' : 'Error';
  const Icon = route.params.success ? SuccessIcon : ErrorIcon;

  const title = t(`ViewTitles:DuplicateDocumentStatusView.${result}`);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <ResultScreen
      icon={<Icon accessible accessibilityLabel={t(`accessible:${result}Icon`)} />}
      title={t(`${result}.Title`)}
      button={t('Button.Close')}
      onPress={() => navigation.goBack()}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t(`${result}.Description`)}
      </Typography>
    </ResultScreen>
  );
}
