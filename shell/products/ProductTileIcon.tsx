/*
 * Picks an icon for a product by going through its conditions in order of urgency: a failed
 * payment, then a one-off product about to end, then several categories, and last the kind of its
 * only category. The first that holds decides, so a bundle with a failed payment shows the
 * failure.
 */
import type { Product } from '@/core/products';
import {
  CallIcon,
  CircledListIcon,
  CircledPackageIcon,
  CircledWarningIcon,
  DefaultSubscriptionIcon,
  FailureFullIcon,
  FilledPlayIcon,
  MessageIcon,
  type IconProps,
} from '@/ui-kit';

import { useProductsTitle } from './useProductsTitle';

/**
 * `undefined` is part of the value type because a product type may be absent here; such a product
 * gets the list icon.
 */
const icons: Record<string, typeof CallIcon | undefined> = {
  voice: CallIcon,
  sms_mms: MessageIcon,
  streaming: FilledPlayIcon,
  data: DefaultSubscriptionIcon,
  roaming: DefaultSubscriptionIcon,
};

/** What kind of product it is, unless there is something to look at first. */
export function ProductTileIcon({ product, ...props }: IconProps & { product: Product }) {
  const { isGracePeriod, oneOffProductExpires } = useProductsTitle(product);
  // A second entry is enough to know a bundle, so the rest of the list is not read. Without
  // categories both names stay undefined.
  const [category, another] = product.categories ?? [];
  if (isGracePeriod) return <FailureFullIcon {...props} />;
  if (oneOffProductExpires) return <CircledWarningIcon {...props} />;
  if (another) return <CircledPackageIcon {...props} />;
  const Icon = icons[category?.productType ?? ''] ?? CircledListIcon;
  return <Icon {...props} />;
}
