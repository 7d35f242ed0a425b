/*
 * Draws the top-up line with its amount, or nothing when the amount is missing, zero or negative.
 */
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Typography } from '@/ui-kit';

import { ServiceTileRow } from './ServiceTileRow';

interface ServiceTileToReloadProps {
  reloadAmount?: number;
  onPress: () => void;
}

/** What a number must be topped up with. */
export function ServiceTileToReload({ reloadAmount = 0, onPress }: ServiceTileToReloadProps) {
  const { t } = useTranslation('ServiceTileToReload');
  // The negated test also stops NaN, which a check for zero or less would let through.
  if (!(reloadAmount > 0)) return null;
  return (
    <ServiceTileRow amount={formatCurrency(reloadAmount)} onPress={onPress}>
      <Typography variant="bodyMedium1">{t('Tile.Header')}</Typography>
    </ServiceTileRow>
  );
}
