/*
 * Shows a product that the number already has, with its price, dates and card, and offers the ways
 * out of it. The selected product is read once and passed on to the deactivation hook, whose
 * answer decides whether resigning is offered. Card matters appear for subscriptions alone. Both
 * buttons only navigate; nothing is changed from here.
 */
import { formatDateWithTime } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { MsisdnCardTile } from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';
import { useProductsTitle } from '@/shell/products';
import { Box, CircledProfileIcon, Column, PrimaryButton, ScrollContainer, SecondaryButton } from '@/ui-kit';

import { useProductDeactivationInfo } from './useProductDeactivationInfo';
import { useSelectedProduct } from '../useSelectedProduct';
import { GracePeriodTile } from './GracePeriodTile';
import { ProductDescription } from './ProductDescription';
import { DateFact, NumberFact, PriceFact } from './ProductFacts';

/** A product that runs, and the way to give it up. */
export function ActiveProductInfoView() {
  const { t } = useTranslation('ActiveProductInfoView');
  const navigation = useAppNavigation();
  const selected = useSelectedProduct();
  // Without a card the second button offers to add one. After a failed first load a missing card
  // would prove nothing, so the button is then left out altogether.
  const { msisdn, product, priceList, isSubscription, card, cardQuery } = selected;
  // canGiveUp governs both the deactivation date and the resign button, so a date is not shown for
  // a product that cannot be given up. It comes from the product and its state and does not wait
  // for the deactivation query, so the button can be there before the date is known.
  const { canGiveUp, deactivationDate, regulationDocuments } = useProductDeactivationInfo(selected);
  // The extended description is already a finished sentence or date text, which is why its
  // DateFact below gets an empty label.
  const { sectionDescriptionExtended, isGracePeriod } = useProductsTitle(product);
  return (
    <ScrollContainer>
      <ProductDescription product={product} documents={regulationDocuments} />
      <Column gap={8}>
        {isGracePeriod && <GracePeriodTile />}
        <PriceFact priceList={priceList} />
        {isSubscription && <MsisdnCardTile skipMsisdn msisdn={msisdn} navigation="MANAGE_CARD" />}
        <NumberFact msisdn={msisdn} />
        {canGiveUp && (
          <DateFact
            label={t('DeactivationDate')}
            date={formatDateWithTime(deactivationDate)}
            icon={<CircledProfileIcon />}
          />
        )}
        <DateFact label="" date={sectionDescriptionExtended} />
      </Column>
      <Box flexGrow={1} minHeight={24} />
      {canGiveUp && (
        <PrimaryButton onPress={() => navigation.navigate('ConfirmResignationInfoView')}>
          {t('Button.Resign')}
        </PrimaryButton>
      )}
      {isSubscription && !cardQuery.isLoadingError && (
        <SecondaryButton
          marginTop={16}
          isLoading={cardQuery.isLoading}
          onPress={() =>
            card
              ? navigation.navigate('PreRemoveCardView', { msisdn })
              : navigation.navigate('ManageCardView')
          }
        >
          {t(card ? 'Button.RemoveCard' : 'Button.AddCard')}
        </SecondaryButton>
      )}
    </ScrollContainer>
  );
}
