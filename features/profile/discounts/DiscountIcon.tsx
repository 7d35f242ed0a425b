import { CircledDiscountPercentIcon, useReTheme } from '@/ui-kit';

/** A disc for a discount that the customer has, a ring for one that is still to be had. */
export function DiscountIcon({ isReceived }: { isReceived: boolean }) {
  const { inactive, transparent } = useReTheme().components.ExtendedSvgIcon;
  return isReceived ? (
    <CircledDiscountPercentIcon width={25} />
  ) : (
    <CircledDiscountPercentIcon width={25} stroke={inactive} fill={transparent} strokeWidth={2} />
  );
}
