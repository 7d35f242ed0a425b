import type { BillingAccountBalance } from '@/core/api';
import { formatCurrency, formatDayFullMonthYear } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { usePrepaidPayments } from '@/features/payments';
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

type PrepaidPayments = ReturnType<typeof usePrepaidPayments>;

type PrepaidBalanceTileProps = Pick<
  PrepaidPayments,
  | 'expiryDate'
  | 'expiryDateInDays'
  | 'isExpiryDateInDays'
  | 'isLoadingBalance'
  | 'isOneDay'
  | 'navigateToFreeFunds'
  | 'navigateToPrepaidFeeInformation'
> & { balance: BillingAccountBalance['balance'] };

function useValidity({
  expiryDate,
  expiryDateInDays,
  isExpiryDateInDays,
  isOneDay,
}: PrepaidBalanceTileProps) {
  const { t } = useTranslation('PaymentsView');
  if (!expiryDate) return undefined;
  if (isOneDay) return t('OneDay');
  const isCounted = isExpiryDateInDays && expiryDateInDays > 0;
  return (
    t('ValidityTime') + (isCounted ? `${expiryDateInDays} ${t('Days')}` : formatDayFullMonthYear(expiryDate))
  );
}

/** What is left on the account and how long it stays valid. Money on it leads to what can be done with it. */
export function PrepaidBalanceTile(props: PrepaidBalanceTileProps) {
  const { balance, isLoadingBalance, isOneDay, navigateToFreeFunds } = props;
  const validity = useValidity(props);
  const hasMoney = (balance?.amount ?? 0) > 0;

  const texts = (
    <Row flex={1} alignItems="center" gap={16} {...(!hasMoney && accessibleGroup)}>
      <Column flex={1} gap={4}>
        {isLoadingBalance ? (
          <SkeletonRow width={120} height={28} />
        ) : (
          <Typography variant="headline4" fontVariant={['tabular-nums']}>
            {formatCurrency(balance?.amount)}
          </Typography>
        )}
        {validity ? (
          <Row alignItems="center" gap={8}>
            {isOneDay && <WarningIcon size={20} />}
            <Typography flexShrink={1} variant={isOneDay ? 'bodySmall2' : 'bodySmall1'}>
              {validity}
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
        leftIcon={
          balance?.inactivityFeeCharged && <FeeButton onPress={props.navigateToPrepaidFeeInformation} />
        }
      >
        {hasMoney ? (
          <TouchableOpacity style={{ flex: 1 }} onPress={navigateToFreeFunds}>
            {texts}
          </TouchableOpacity>
        ) : (
          texts
        )}
      </Tile.Header>
    </Tile>
  );
}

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
