/*
 * Draws the balance with its validity line, and makes it pressable when there is money on the
 * account. The same texts are built once and then placed either inside a touchable or straight in
 * the header. The fee button sits beside them as the header's left icon, so pressing it does not
 * trigger the balance.
 */
import type { BillingAccountBalance } from '@/core/api';
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  accessibleGroup,
  Center,
  Column,
  InformationSmallIcon,
  LeftChevronIcon,
  Row,
  SkeletonRow,
  Tile,
  TouchableOpacity,
  Typography,
  WarningIcon,
} from '@/ui-kit';

import { getValidity } from './validity';

interface PrepaidBalanceTileProps {
  /**
   * May be absent, for instance while loading; the fields are read with that in mind.
   */
  balance: BillingAccountBalance['balance'];
  isLoading: boolean;
  onPress: () => void;
  onFeePress: () => void;
}

/** What is left on the account and how long it stays valid. Money on it leads to what can be done with it. */
export function PrepaidBalanceTile({ balance, isLoading, onPress, onFeePress }: PrepaidBalanceTileProps) {
  // Gives nothing to show when there is no expiry date, and the line is then left out. An urgent
  // one gets a warning icon and another text variant.
  const validity = getValidity(balance?.expiryDate);
  // Absent, zero and negative amounts count as no money: -12.50 is shown but leads nowhere.
  const hasMoney = (balance?.amount ?? 0) > 0;

  // Grouped for screen readers only without money; with money the touchable around the texts is
  // already a single accessible element.
  const texts = (
    <Row flex={1} alignItems="center" gap={16} {...(!hasMoney && accessibleGroup)}>
      <Column flex={1} gap={4}>
        {isLoading ? (
          <SkeletonRow width={120} height={28} />
        ) : (
          <Typography variant="headline4" fontVariant={['tabular-nums']}>
            {formatCurrency(balance?.amount)}
          </Typography>
        )}
        {validity ? (
          <Row alignItems="center" gap={8}>
            {validity.isUrgent && <WarningIcon size={20} />}
            <Typography flexShrink={1} variant={validity.isUrgent ? 'bodySmall2' : 'bodySmall1'}>
              {validity.text}
            </Typography>
          </Row>
        ) : null}
      </Column>
      {hasMoney && <LeftChevronIcon width={8} height={13} />}
    </Row>
  );
  return (
    <Tile marginBottom={16}>
      <Tile.Header
        alignItems="center"
        leftIcon={balance?.inactivityFeeCharged && <FeeButton onPress={onFeePress} />}
      >
        {hasMoney ? (
          <TouchableOpacity style={{ flex: 1 }} onPress={onPress}>
            {texts}
          </TouchableOpacity>
        ) : (
          texts
        )}
      </Tile.Header>
    </Tile>
  );
}

/**
 * The button holds nothing but an icon, so the label is what a screen reader has to say.
 */
function FeeButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('PaymentsView');
  return (
    <TouchableOpacity accessibilityLabel={t('PrepaidFee')} onPress={onPress}>
      <Center width={36} height={36}>
        <InformationSmallIcon width={36} height={36} />
      </Center>
    </TouchableOpacity>
  );
}
