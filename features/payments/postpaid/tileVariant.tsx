/*
 * Prepares what a balance tile shows for all six states at once, as a record keyed by state. The
 * amounts arrive as finished text, and only a sign is put in front of them.
 */
import type { ReactNode } from 'react';

import type { useTranslation } from '@/core/i18n';
import { Typography, type ColorName, type TypographyTokens } from '@/ui-kit';

import type { BalanceTileState } from './balanceState';

type TextOfPayments = ReturnType<typeof useTranslation<'PostpaidPaymentView'>>['t'];

/**
 * The note is left out when it is missing or empty. Its colour is separate from the amount's, so
 * includingDelay has a red note under an amount without a colour of its own.
 */
const lines = (amount: string, note?: string, color?: ColorName, amountColor?: ColorName) => (
  <>
    <Typography variant="headline4" color={amountColor} fontVariant={['tabular-nums']}>
      {amount}
    </Typography>
    {note ? (
      <Typography variant="hintText1" color={color}>
        {note}
      </Typography>
    ) : null}
  </>
);

/** What a balance tile says in each state. Nothing at all while the amount is unknown. */
export function tileVariant(
  t: TextOfPayments,
  _state: BalanceTileState,
  amount: string | undefined,
  { contrastGreenTwo: green, contrastRed: red }: Pick<TypographyTokens, 'contrastGreenTwo' | 'contrastRed'>,
  overdue: string,
): Partial<Record<BalanceTileState, ReactNode>> {
  // Without this check an empty or blank amount would leave a lone sign on the tile.
  if (!amount?.trim()) return {};
  return {
    allPaid: lines(amount),
    none: lines(amount),
    overpayment: lines(`+${amount}`, t('Subtitle.overpayment'), green, green),
    incomingPayment: lines(`-${amount}`, t('Subtitle.incomingPayment')),
    delay: lines(`-${overdue}`, t('Subtitle.delay'), red, red),
    includingDelay: lines(`-${amount}`, t('Subtitle.includingDelay', { includingDelay: overdue }), red),
  };
}
