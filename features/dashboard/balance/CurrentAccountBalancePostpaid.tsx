/*
 * Shows the client's balance over all bills on the dashboard and starts its payment. The balance
 * query feeds getState, which turns the two amounts into one tile state; without a state the
 * section shows a skeleton while loading and disappears afterwards. Balance draws the tile for
 * that state. A positive amount makes the tile open the payments and puts PayButton below it,
 * otherwise the tile stands alone in PlaceOfDebt.
 */
import { type ClientBalance, useGetClientBalance } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { formatCurrency, formatPositiveNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  BalanceTileState,
  getBalanceState,
  tileVariant,
  toWholeGrosz,
  useBalancePayment,
} from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';
import { Column, PrimaryButton, Tile, useReTheme } from '@/ui-kit';

import { SectionHeading } from '../home/SectionHeading';
import { BalanceSkeleton } from './PaySectionSkeleton';
import { PlaceOfDebt } from './PlaceOfDebt';

/** How all bills stand together: a debt as with its number, and no credit. Undefined where more is overdue than owed. */
function getState(balance: ClientBalance): BalanceTileState | undefined {
  // A missing amount counts as 0. Both are compared in whole grosz, so that a fraction of a grosz
  // does not decide the state.
  const [owed, overdue] = [toWholeGrosz(balance.amount ?? 0), toWholeGrosz(balance.overdueAmount ?? 0)];
  // This has to come before the comparison below: -30 owed with 80 overdue is NONE, not a
  // contradiction.
  if (owed <= 0) return BalanceTileState.NONE;
  // With 50 owed and 80 overdue there is no state, and the section is left out.
  return overdue > owed ? undefined : getBalanceState(balance);
}

/** What the customer owes on all bills together, with the way to pay it. */
export function CurrentAccountBalancePostpaid() {
  const { t } = useTranslation('CurrentAccountBalance');
  const { data, isLoading } = useGetClientBalance();
  const state = data && getState(data);
  // NONE must be a truthy value, or a settled balance would be hidden here like a missing one.
  if (!state && !isLoading) return null;
  return (
    <Column marginBottom={24}>
      <SectionHeading accessibilityRole="header">{t('AccountState')}</SectionHeading>
      {state ? (
        <Balance state={state} amount={data.amount} overdueAmount={data.overdueAmount} />
      ) : (
        <BalanceSkeleton />
      )}
    </Column>
  );
}

interface BalanceProps {
  state: BalanceTileState;
  amount?: number;
  overdueAmount?: number;
}

function Balance({ state, amount = 0, overdueAmount = 0 }: BalanceProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  const navigation = useAppNavigation();
  const { publishEventBasic } = useEventPublisher();
  const { Typography: colors } = useReTheme().components;
  const overdue = formatCurrency(formatPositiveNumber(overdueAmount));
  const isOwed = amount > 0;

  const openPayments = () => {
    publishEventBasic('dashboard_balance_view');
    navigation.navigate('PaymentsMainView', {
      initialTab: 'postpaid',
      selectAllPostpaidBills: true,
      subView: true,
    });
  };
  // A credit is cut to zero, so -30 reads as 0,00 zł.
  const tile = (
    <Tile flexGrow={1} justifyContent="center">
      <Tile.Header alignItems="center" onPress={isOwed ? openPayments : undefined}>
        <Column flex={1} gap={4}>
          {tileVariant(t, state, formatCurrency(Math.max(0, amount)), colors, overdue)[state]}
        </Column>
      </Tile.Header>
    </Tile>
  );
  if (!isOwed) return <PlaceOfDebt>{tile}</PlaceOfDebt>;
  return (
    <>
      {tile}
      <PayButton />
    </>
  );
}

function PayButton() {
  const { t } = useTranslation('CurrentAccountBalance');
  const { publishEventBasic } = useEventPublisher();
  const { payBalance, isStarting } = useBalancePayment();
  const pay = () => {
    publishEventBasic('dashboard_payment_view');
    // The promise is not awaited; isStarting shows the progress on the button.
    void payBalance();
  };
  return (
    <PrimaryButton marginTop={16} isLoading={isStarting} onPress={pay}>
      {t('ButtonPay')}
    </PrimaryButton>
  );
}
