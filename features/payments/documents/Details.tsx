/*
 * Renders the labelled rows that bills and invoices share: paid state, due date, billing period
 * and creation date. A row is left out when its value is missing, so a caller can spread a whole
 * record into the props without checking the fields first.
 */
import type { ReactNode } from 'react';

import type { BillingPeriod } from '@/core/api';
import { formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { accessibleGroup, Column, Row, Typography } from '@/ui-kit';

import { PaidStateWithIcon } from './PaidState';

/**
 * A string child gets the text style of values. Other nodes are rendered as they are, which lets
 * the paid state bring its own icon and colour.
 */
const Detail = ({ name, children }: { name: string; children: ReactNode }) => (
  <Row flexWrap="wrap" justifyContent="space-between" columnGap={16} {...accessibleGroup}>
    <Typography variant="bodyMedium1">{name}</Typography>
    {typeof children === 'string' ? <Typography variant="bodyMedium2">{children}</Typography> : children}
  </Row>
);

interface DetailsProps {
  /**
   * Undefined hides the row, while false shows it as not paid.
   */
  isPaid?: boolean;
  paymentDate?: string;
  billingPeriod?: BillingPeriod;
  createDate?: string;
}

/** What bills and invoices tell alike. */
export function Details({ isPaid, paymentDate, billingPeriod, createDate }: DetailsProps) {
  const { t } = useTranslation('FinancialDocumentsView');
  // Without a period both ends are undefined. The row needs both, so a period with one end is left
  // out too.
  const { from, to } = billingPeriod ?? {};
  return (
    <Column gap={12} marginBottom={32}>
      {isPaid === undefined ? null : (
        <Detail name={t('Status')}>
          <PaidStateWithIcon isPaid={isPaid} />
        </Detail>
      )}
      {paymentDate ? <Detail name={t('PaymentDueDate')}>{formatDayFullMonth(paymentDate)}</Detail> : null}
      {from && to ? (
        <Detail name={t('BillingPeriod')}>{`${formatDayFullMonth(from)} - ${formatDayFullMonth(to)}`}</Detail>
      ) : null}
      {createDate ? <Detail name={t('CreationDate')}>{formatDayFullMonth(createDate)}</Detail> : null}
    </Column>
  );
}
