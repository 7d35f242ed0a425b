/*
 * Shows the result of an order for duplicates, with one route flag choosing the icon, the texts
 * and the header title. The word derived from it, Success or Error, is a part of the translation
 * keys, so both sets of keys have to exist.
 */
import { useLayoutEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';

/** What became of the order of duplicates. */
export function DuplicateDocumentStatusView({ route }: ScreenProps<'DuplicateDocumentStatusView'>) {
  const { t } = useTranslation('DuplicateDocumentStatusView');
  const navigation = useAppNavigation();
  const result = route.params.success ? 'Success' : 'Error';

  const title = t(`ViewTitles:DuplicateDocumentStatusView.${result}`);
  // The layout effect sets the header title before the screen is painted, and again whenever the
  // translated title changes.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={route.params.success} />}
      title={t(`${result}.Title`)}
      button={t('Button.Close')}
      onPress={() => navigation.goBack()}
    >
      {t(`${result}.Description`)}
    </ResultScreen>
  );
}
