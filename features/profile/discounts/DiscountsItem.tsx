/*
 * Shows one phone number as a tile: the contact name or the number on top, an icon for each
 * discount, and next month's saving below. The lower part is the button that opens the number's
 * discounts.
 */
import type { DiscountedNumber } from '@/core/api';
import { formatCurrency, formatDecimalNumber, formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useContacts } from '@/shell/contacts';
import {
  Column,
  DefaultServiceIconWithState,
  LeftChevronIcon,
  Row,
  Tile,
  TouchableOpacity,
  Typography,
  withText,
} from '@/ui-kit';

import { DiscountIcon } from './DiscountIcon';
import { getDiscountMonth } from './getDiscountMonth';

interface DiscountsItemProps {
  /**
   * Discounts may be missing from the item, in which case no icons are drawn.
   */
  item: DiscountedNumber;
  onPress: () => void;
}

/** A number with what it saves next month. */
export function DiscountsItem({
  item: { msisdn, discounts = [], totalAmount },
  onPress,
}: DiscountsItemProps) {
  const { t } = useTranslation('DiscountsView');
  const { getContactName } = useContacts();
  // A number without a contact name stands in the first line itself; with a name, it moves to a
  // smaller second line.
  const name = getContactName(msisdn);
  const number = formatMsisdn(msisdn);
  const amount = formatDecimalNumber(totalAmount);
  // The line break splits the text on screen, and it is also part of the accessibility label. For
  // the second number in the tests that label reads '600 100 102, Rabat za', a line break, then
  // 'luty, 5,00 zł'.
  const discountFor = `${t('DiscountItemView.discountFor')}\n${getDiscountMonth()}`;

  return (
    <Tile marginBottom={16}>
      <Tile.Header alignItems="center" leftIcon={<DefaultServiceIconWithState msisdn={msisdn} />}>
        <Row flex={1} flexWrap="wrap" alignItems="center" gap={4}>
          <Column flexGrow={1} flexShrink={1} flexBasis={withText(90)}>
            <Typography variant="bodyMedium2">{name ?? number}</Typography>
            {name ? <Typography variant="bodySmall1">{number}</Typography> : null}
          </Column>
          <Row gap={4}>
            {discounts.map(({ status }, position) => (
              <DiscountIcon key={position} isReceived={status === true} />
            ))}
          </Row>
        </Row>
      </Tile.Header>
      <Tile.Body>
        <TouchableOpacity
          onPress={onPress}
          accessibilityLabel={`${number}, ${discountFor}, ${formatCurrency(totalAmount)}`}
        >
          <Row alignItems="center" gap={16}>
            <Typography variant="bodyMedium2" flex={1}>
              {discountFor}
            </Typography>
            <Typography variant="introText2" fontVariant={['tabular-nums']}>
              {amount}
            </Typography>
            <LeftChevronIcon width={8} height={13} />
          </Row>
        </TouchableOpacity>
      </Tile.Body>
    </Tile>
  );
}
