/*
 * Heads an order form with the product, its price, its number and the activation date, all taken
 * from the selection that the form passes in. The forms for the bill and for the stored card share
 * it, so what concerns only subscriptions depends on `isSubscription`.
 */
import { formatDateWithTime } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ProductTileIcon } from '@/shell/products';
import { BankCardTile, Column, Typography } from '@/ui-kit';

import { DateFact, NumberFact, PriceFact } from '../details/ProductFacts';
import { useProductActivationInfo } from '../details/useProductActivationInfo';
import type { SelectedProduct } from '../useSelectedProduct';

/** What is ordered, for which number, from when and for how much. */
export function ProductActivationDetailsSection({ selected }: { selected: SelectedProduct }) {
  const { t } = useTranslation('ActivateProductView');
  // A stored card alone is not enough for the card tile: the product must also be a subscription
  // here, or the form would name a card that does not pay.
  const { msisdn, product, priceList, isSubscription, card } = selected;
  const { activationDate } = useProductActivationInfo(selected);
  return (
    <Column gap={8} marginBottom={32}>
      <Column gap={8} marginBottom={16}>
        <ProductTileIcon product={product} size={48} marginBottom={8} />
        <AccessibilityTitle>{t('Title.Activate', { productName: product.name })}</AccessibilityTitle>
        {isSubscription && <Typography variant="bodyMedium1">{t('Description')}</Typography>}
      </Column>
      <PriceFact priceList={priceList} />
      <NumberFact msisdn={msisdn} />
      <DateFact label={t('Label.Activation')} date={formatDateWithTime(activationDate)} />
      {card?.cardNumberMask && isSubscription ? <BankCardTile cardNumber={card.cardNumberMask} /> : null}
    </Column>
  );
}
