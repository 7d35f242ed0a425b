/*
 * Draws the discount card while `useIsDiscountOpen` finds a discount whose status is not `true`.
 * Without any discount data it draws nothing, so the banner can appear later, once the list has
 * arrived.
 */
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';

import { useIsDiscountOpen } from '../../api/clientDiscounts';
import { DiscountBannerCard } from './DiscountBannerCard';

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
