/*
 * Sums up a product with its price, number and deactivation date, and sends a `deactivate` change
 * once the customer confirms. The date and the permission come from the same deactivation info,
 * and the same selected product is what the change is sent for. Declining sends nothing and leaves
 * the product's own screen as well.
 */
import { formatDateWithTime } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import { ProductTileIcon } from '@/shell/products';
import {
  Box,
  CircledProfileIcon,
  Column,
  PrimaryButton,
  ScrollContainer,
  SecondaryButton,
  Typography,
} from '@/ui-kit';

import { useProductChange } from './useProductChange';
import { useProductDeactivationInfo } from '../details/useProductDeactivationInfo';
import { useSelectedProduct } from '../useSelectedProduct';
import { DateFact, NumberFact, PriceFact } from '../details/ProductFacts';
import { ProductInfoTile } from '../ProductInfoTile';

/** This question and the product that it is about. */
const SCREENS_OF_THE_PRODUCT = 2;

/** Asks whether the customer really wants to give up a product. */
export function ConfirmResignationInfoView() {
  const { t } = useTranslation('ConfirmResignationInfoView');
  const navigation = useAppNavigation();
  const selected = useSelectedProduct();
  const { msisdn, product, priceList } = selected;
  // Read on every render and not just on entry: if a refreshed product list shows that the product
  // was given up elsewhere, `canGiveUp` turns false and the confirm button is disabled while the
  // question is still open.
  const { canGiveUp, deactivationDate } = useProductDeactivationInfo(selected);
  // `isSubmitting` also disables the button that declines, so it cannot pop the screens while the
  // request is on its way.
  const { submit, isSubmitting } = useProductChange(selected, 'deactivate');
  const productName = product.name;
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <Column gap={8}>
        <ProductInfoTile icon={<ProductTileIcon product={product} />}>{productName}</ProductInfoTile>
        <PriceFact priceList={priceList} />
        <NumberFact msisdn={msisdn} />
        <DateFact
          label={t('DeactivationDate')}
          date={formatDateWithTime(deactivationDate)}
          icon={<CircledProfileIcon />}
        />
      </Column>
      <Typography variant="bodyMedium1" marginTop={24}>
        {t('Subtitle', { productName })}
      </Typography>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton disabled={!canGiveUp} isLoading={isSubmitting} onPress={() => submit()}>
        {t('Button.Confirm')}
      </PrimaryButton>
      <SecondaryButton
        marginTop={16}
        disabled={isSubmitting}
        onPress={() => navigation.pop(SCREENS_OF_THE_PRODUCT)}
      >
        {t('Button.NotNow')}
      </SecondaryButton>
    </ScrollContainer>
  );
}
