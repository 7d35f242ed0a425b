import type { ReactNode } from 'react';

import { formatMsisdn, isInvalidDate } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { PriceList } from '@/core/products';
import { CircledBasketIcon, CircledCalendarIcon, CircledProfileIcon } from '@/ui-kit';

import { PriceListInfo } from './PriceListInfo';
import { getPriceSteps } from './priceSteps';
import { ProductInfoTile } from '../ProductInfoTile';

/** What the product costs, where the operator tells. */
export const PriceFact = ({ priceList }: { priceList?: PriceList }) =>
  priceList && getPriceSteps(priceList) ? (
    <ProductInfoTile icon={<CircledBasketIcon />}>
      <PriceListInfo priceList={priceList} />
    </ProductInfoTile>
  ) : null;

/** For which number it is. */
export function NumberFact({ msisdn }: { msisdn: string }) {
  const { t } = useTranslation('ActivateProductView');
  return (
    <ProductInfoTile icon={<CircledProfileIcon />}>
      {t('Label.Msisdn') + formatMsisdn(msisdn)}
    </ProductInfoTile>
  );
}

interface DateFactProps {
  label: string;
  date?: string;
  icon?: ReactNode;
}

/** When something happens, where that is known. The date comes written out. */
export const DateFact = ({ label, date, icon = <CircledCalendarIcon /> }: DateFactProps) =>
  isInvalidDate(date) ? null : <ProductInfoTile icon={icon}>{`${label}${date}`}</ProductInfoTile>;
