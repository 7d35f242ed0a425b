/*
 * Translates the account balance into a tile state and shows the content that belongs to that
 * state. Nothing is drawn without a balance record, and the header reacts to a press only when the
 * state is an overpayment.
 */
import type { BillingAccountBalance } from '@/core/api';
import { formatCurrency, formatPositiveNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Column, SectionTitle, Tile, useReTheme } from '@/ui-kit';

import { BalanceTileState, getBalanceState } from './balanceState';
import { tileVariant } from './tileVariant';

/**
 * A missing amount is formatted as 0.
 */
const inZloty = (amount = 0) => formatCurrency(formatPositiveNumber(amount));

interface BalancePaymentTileProps {
  subscriptionBalance?: BillingAccountBalance;
  /** Leads to what can be done with money that was paid too much. */
  onOverpaymentPress: () => void;
}

/** How the account stands, in one line. */
export function BalancePaymentTile({ subscriptionBalance, onOverpaymentPress }: BalancePaymentTileProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  const { Typography: colors } = useReTheme().components;
  if (!subscriptionBalance) return null;

  // A record without a balance object goes on as an empty one, so a state is still found for it
  // and both amounts count as 0.
  const { balance = {} } = subscriptionBalance;
  const state = getBalanceState(balance);
  // The result is looked up by state below, so it must have an entry for whichever state
  // getBalanceState returns.
  const content = tileVariant(t, state, inZloty(balance.amount), colors, inZloty(balance.overdueAmount));

  return (
    <Column marginBottom={24}>
      <SectionTitle>{t('AccountState')}</SectionTitle>
      <Tile>
        <Tile.Header
          alignItems="center"
          onPress={state === BalanceTileState.OVERPAYMENT ? onOverpaymentPress : undefined}
        >
          <Column flex={1}>{content[state]}</Column>
        </Tile.Header>
      </Tile>
    </Column>
  );
}
