/*
 * Shows what hangs on a card before the customer removes it: the number, its card and the active
 * subscriptions. The number comes from the route and goes to the card tile and the removal hook,
 * while the products are loaded by a hook that is not given the number. Nothing is removed until
 * the button is pressed.
 */
import { useTranslation } from '@/core/i18n';
import { useProducts } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ScreenProps } from '@/shell/navigation';
import { ProductTile } from '@/shell/products';
import { Box, LoadProblem, PrimaryButton, ScrollContainer, SectionTitle, Typography } from '@/ui-kit';

import { MsisdnCardTile } from './MsisdnCardTile';
import { usePaymentOperatorCard } from './usePaymentOperatorCard';

/** What the card pays for, before it is removed. */
export function PreRemoveCardView({ route }: ScreenProps<'PreRemoveCardView'>) {
  const { msisdn } = route.params;
  const { t } = useTranslation('PreRemoveCardView');
  // isRemoving turns the button into its loading state while the removal runs.
  const { deletePaymentCard, isRemoving } = usePaymentOperatorCard(msisdn);
  // The heading and the tiles appear only when there are active products. A failed load adds a
  // retry above them and leaves the rest of the screen in place.
  const { activeProducts, hasFailed, refetch } = useProducts(undefined, 'Subscription');
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      <MsisdnCardTile msisdn={msisdn} />
      {hasFailed && <LoadProblem onRetry={refetch} />}
      {activeProducts.length > 0 && (
        <SectionTitle marginTop={8}>{t('ConnectedRecurringPackages')}</SectionTitle>
      )}
      {activeProducts.map((product) => (
        <ProductTile key={product.productId} product={product} abbreviated />
      ))}
      <Typography variant="bodySmall1" marginTop={8}>
        {t('Footer')}
      </Typography>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton isLoading={isRemoving} onPress={deletePaymentCard}>
        {t('DeleteCard')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
