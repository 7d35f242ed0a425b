/*
 * Shows in one tile the total to be paid, the commission added to the amount. An unknown
 * commission adds nothing and leaves its line out, whereas a commission of 0 is shown as such.
 */
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { accessibleGroup, BasketIcon, Column, Row, Tile, Typography } from '@/ui-kit';

import { toWholeGrosz } from '../wholeGrosz';

interface AmountToPayProps {
  amount: number;
  /** Absent while it is not known. */
  commission?: number;
}

/** What the customer is going to pay, the payment operator's commission included. */
export function AmountToPay({ amount, commission }: AmountToPayProps) {
  // Rounded once, for both the line and the total, so that the two figures add up on the screen:
  // 1.5% of 100.30 is 1.5045, shown as 1,50 zł, and the total as 101,80 zł.
  const provision = toWholeGrosz(commission ?? 0);
  const { t } = useTranslation('PaymentMethodInfoView');
  return (
    <Tile marginBottom={24} {...accessibleGroup}>
      <Tile.Header alignItems="center" leftIcon={<BasketIcon size={36} />}>
        <Row flex={1} flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap={16}>
          <Column flexShrink={1}>
            <Typography variant="bodyMedium1">{t('TitleTile')}</Typography>
            {commission === undefined ? null : (
              <Typography variant="hintText1">
                {t('DescriptionTile', { provision: formatCurrency(provision) })}
              </Typography>
            )}
          </Column>
          <Typography variant="introText2" fontVariant={['tabular-nums']}>
            {formatCurrency(amount + provision)}
          </Typography>
        </Row>
      </Tile.Header>
    </Tile>
  );
}
