/*
 * Draws one row of the top-up history from the record it is given and loads nothing itself. Status
 * and type are boiled down to two flags: the first colours the arrow, the second picks the label,
 * and both together decide whether a press leads on. The screen behind that press receives the
 * whole record through the route.
 */
import { formatDayFullMonthYear, formatMsisdn, formatShortCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';
import { CircledRightArrow, TextWithAmount, Tile, Typography, useReTheme } from '@/ui-kit';

import type { TopUp } from './api';

/** One top-up of the history. A monthly one that still runs leads to the way to end it. */
export function TopUpTile({ topUp }: { topUp: TopUp }) {
  const { t } = useTranslation('TopUpHistoryView');
  const navigation = useAppNavigation();
  const { ExtendedSvgIcon, Tile: tokens } = useReTheme().components;
  const { type, status, createdDate, prepaidMsisdn, amount } = topUp;
  // Any other status, a missing one included, gives the border colour and no press handler.
  const isActive = status === 'active';
  // Whatever is not 'automatic' is labelled as one-time, a record without a type too.
  const isRecurring = type === 'automatic';
  return (
    <Tile marginBottom={8}>
      <Tile.Header
        alignItems="center"
        leftIcon={
          <CircledRightArrow size={24} fill={isActive ? ExtendedSvgIcon.contrastGreen : tokens.border} />
        }
        onPress={
          isRecurring && isActive ? () => navigation.navigate('ActiveTopUpView', { topUp }) : undefined
        }
      >
        <TextWithAmount amount={formatShortCurrency(amount)}>
          <Typography variant="bodyMedium2">{t(isRecurring ? 'RecurringTopUp' : 'OneTimeTopUp')}</Typography>
          {createdDate ? (
            <Typography variant="bodySmall1">{formatDayFullMonthYear(createdDate)}</Typography>
          ) : null}
          <Typography variant="bodySmall1">{formatMsisdn(prepaidMsisdn)}</Typography>
        </TextWithAmount>
      </Tile.Header>
    </Tile>
  );
}
