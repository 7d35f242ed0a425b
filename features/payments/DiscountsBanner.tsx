import { useGetDiscountList } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';

import { DiscountBannerCard } from './DiscountBannerCard';

/** Whether some number can still earn a discount. */
const useIsDiscountOpen = () =>
  (useGetDiscountList().data?.accounts ?? [])
    .flatMap(({ subscriptions = [] }) => subscriptions)
    .some(({ discounts = [] }) => discounts.some(({ status }) => status !== true));

/** Offers the discounts that the customer can still earn. */
export function DiscountsBanner() {
  const { t } = useTranslation('DiscountsView');
  const navigation = useAppNavigation();
  if (!useIsDiscountOpen()) return null;
  return (
    <DiscountBannerCard
      title={t('Info.title')}
      content={t('Info.content')}
      onDiscountPress={() => navigation.navigate('ManageDiscountsGroup')}
    />
  );
}
