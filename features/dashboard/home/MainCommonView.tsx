import { useAccounts } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';

import { MainView } from './MainView';

/** The home screen, which greets aloud whoever uses a screen reader. */
export function MainCommonView() {
  const { t } = useTranslation('MainView');
  const name = useAccounts().clientName?.vocative;
  useTitleAnnouncement(name ? t('accessible:Welcome.Accessible') + name : t('NonNameWelcome'), 1000, true);
  return <MainView />;
}
