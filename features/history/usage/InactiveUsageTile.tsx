import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';
import { IconInformationTile, MegaphoneIcon } from '@/ui-kit';

/** The service that counts the usage of a number that gets a bill. */
const CURRENT_USAGE = 'VEVER';

/** For a number whose usage nobody counts: leads to the service that does. */
export function InactiveUsageTile() {
  const { t } = useTranslation('UsageHistoryView');
  const navigation = useAppNavigation();
  return (
    <IconInformationTile
      icon={<MegaphoneIcon />}
      title={t('InactiveUsageTitle')}
      content={t('InactiveUsageContent')}
      onPress={() => navigation.navigate('DeeplinkProductsView', { data: { id: CURRENT_USAGE } })}
    />
  );
}
