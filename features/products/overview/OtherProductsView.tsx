/*
 * Puts together a fixed entry for premium-rate services, the products of the payments kind,
 * further fixed entries for postpaid numbers, and the products of the other kind. Both lists come
 * from useProducts, each with its own filter, and just their inactive part is shown. A failure of
 * either brings up the load problem without hiding the fixed entries, since these need no
 * products.
 */
import { useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { ProductType, useProducts } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import {
  LoadProblem,
  PhoneIcon,
  ProductsSection,
  ScrollContainer,
  SectionTitle,
  SimpleProductTile,
} from '@/ui-kit';
import { ProductTile } from '@/shell/products';

/**
 * Kept outside the component so that each render hands the hooks the same arrays.
 */
const types = [AccountType.POSTPAID];
const otherTypes = [ProductType.OTHER];
const paymentTypes = [ProductType.PAYMENTS];

/** What the selected number can have besides the usual kinds of products. */
export function OtherProductsView() {
  const { t } = useTranslation('ProductsView');
  const navigation = useAppNavigation();
  // The postpaid entries also wait until the payments list has stopped loading. They stand below
  // that list, which would push them down when it arrives.
  const { checkSelectedType } = useChangeContext();
  const payments = useProducts(paymentTypes);
  const others = useProducts(otherTypes);
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={32}>{t('OtherProductsView.Header')}</AccessibilityTitle>
      <SectionTitle>{t('payments')}</SectionTitle>
      <SimpleProductTile
        icon={<PhoneIcon />}
        title={t('PremiumRate')}
        onPress={() => navigation.navigate('PremiumRateDetailsView')}
      />
      <ProductsSection
        products={payments.inactiveProducts}
        renderProduct={(product) => <ProductTile product={product} />}
        isLoading={payments.isLoading}
      />
      {checkSelectedType(types) && !payments.isLoading && (
        <>
          <SimpleProductTile
            icon={<PhoneIcon />}
            title={t('E-invoice')}
            onPress={() => navigation.navigate('GreenInvoiceGroup')}
          />
          <SimpleProductTile
            icon={<PhoneIcon />}
            title={t('GooglePlay')}
            onPress={() => navigation.navigate('GooglePlayLimitView')}
          />
          <SimpleProductTile
            icon={<PhoneIcon />}
            title={t('TopUps')}
            onPress={() => navigation.navigate('TopUpsView')}
          />
        </>
      )}
      {(payments.hasFailed || others.hasFailed) && <LoadProblem onRetry={others.refetch} />}
      <ProductsSection
        title={t('other')}
        products={others.inactiveProducts}
        renderProduct={(product) => <ProductTile product={product} />}
        isLoading={others.isLoading}
      />
    </ScrollContainer>
  );
}
