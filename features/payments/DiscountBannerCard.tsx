/*
 * Draws an information tile from the caller's texts and press handler, or nothing at all while the
 * `showDiscountsData` flag is off.
 */
import { useFeatureFlag } from '@/core/flags';
import { CircledPercentIcon, IconInformationTile } from '@/ui-kit';

interface DiscountBannerCardProps {
  title: string;
  content: string;
  onDiscountPress: () => void;
}

/** Leads to the discounts, where the operator offers any. */
export function DiscountBannerCard({ title, content, onDiscountPress }: DiscountBannerCardProps) {
  const { showDiscountsData } = useFeatureFlag();
  // The flag is tested here as well as whatever the caller tests, so both must agree before a tile
  // appears.
  if (!showDiscountsData) return null;
  return (
    <IconInformationTile
      marginBottom={16}
      icon={<CircledPercentIcon viewBox="0 0 36 18" marginLeft={-8} />}
      title={title}
      onPress={onDiscountPress}
      onPressTitle={content}
    />
  );
}
