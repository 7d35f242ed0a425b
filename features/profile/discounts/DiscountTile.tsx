/*
 * Shows one discount as a tile with its icon, its name and its amount. The tile can be pressed
 * only if the caller passes a way to earn the discount.
 */
import type { Discount } from '@/core/api';
import { formatDecimalNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { TextWithAmount, Tile, Typography } from '@/ui-kit';

import { DiscountIcon } from './DiscountIcon';

interface DiscountTileProps {
  discount: Discount;
  /** Leads to what earns it. */
  onPress?: () => void;
}

/**
 * A status that is not exactly true gets the ring of a discount still to be had. Every type other
 * than 'Marketing' is labelled as the green invoice, so a further type would need its own case
 * here.
 */
export function DiscountTile({ discount: { type, status, amount }, onPress }: DiscountTileProps) {
  const { t } = useTranslation('DiscountsListView');
  return (
    <Tile marginTop={8}>
      <Tile.Header
        alignItems="center"
        leftIcon={<DiscountIcon isReceived={status === true} />}
        onPress={onPress}
      >
        <TextWithAmount
          amount={
            <Typography variant="introText2" fontVariant={['tabular-nums']}>
              {formatDecimalNumber(amount)}
            </Typography>
          }
        >
          <Typography variant="bodyMedium2">
            {t(type === 'Marketing' ? 'MarketingConsents' : 'GreenInvoice')}
          </Typography>
        </TextWithAmount>
      </Tile.Header>
    </Tile>
  );
}
