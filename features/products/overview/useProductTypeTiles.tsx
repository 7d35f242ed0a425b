import { ProductType } from '@/core/products';
import { useTranslation } from '@/core/i18n';
import { selectDisplayNameMap, useAppSelector } from '@/core/store';
import {
  CallIcon,
  CircledListIcon,
  CircledPackageIcon,
  DefaultSubscriptionIcon,
  FilledPlayIcon,
  MessageIcon,
} from '@/ui-kit';

/** The kinds in the order in which screens list them. */
const PRODUCT_TYPE_TILES = [
  { productType: ProductType.DATA, icon: <DefaultSubscriptionIcon /> },
  { productType: ProductType.VOICE, icon: <CallIcon /> },
  { productType: ProductType.SMS_MMS, icon: <MessageIcon /> },
  { productType: ProductType.PROMOTIONS, icon: <CircledPackageIcon /> },
  { productType: ProductType.ROAMING, icon: <CircledListIcon /> },
  { productType: ProductType.OTHER, icon: <CircledListIcon /> },
  { productType: ProductType.STREAMING, icon: <FilledPlayIcon /> },
] as const;

/** All kinds of products, under the operator's own names where these are known. */
export function useProductTypeTiles() {
  const { t } = useTranslation('ProductsView');
  const names = useAppSelector(selectDisplayNameMap);
  return PRODUCT_TYPE_TILES.map((tile) => ({
    ...tile,
    displayName: names[tile.productType] || t(tile.productType),
  }));
}
