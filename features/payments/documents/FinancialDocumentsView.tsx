/*
 * Shows bills and payments in one list, under a header with the context tile, the title and the
 * filter. The chosen filter is local state and goes into usePaymentFinancialDocuments; each entry
 * that comes back holds a bill or a payment, and the list picks the tile by that. Loading and
 * failure are shown inside the header, so the filter stays on screen meanwhile.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTabHeader, AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { LoadProblem, ScrollContainer, SegmentedControl, SkeletonProductSection } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { BillTile } from './BillTile';
import { PaymentTile } from './PaymentTile';
import { usePaymentFinancialDocuments, type FinancialDocumentsFilter } from './usePaymentFinancialDocuments';

/**
 * ALL has no event, so choose has to rule it out before looking up a name here.
 */
const clicks = { PAYMENTS: 'payments_click', BILLS: 'bills_click' } as const;

// Two payments may be made at one moment.
const keyOf = ({ date }: { date?: string }, position: number) => `${position} ${date}`;

/** The bills of a year and what was paid for them. */
export function FinancialDocumentsView() {
  const { t } = useTranslation('FinancialDocumentsView');
  const [filter, setFilter] = useState<FinancialDocumentsFilter>('ALL');
  const { entries, isLoading, hasFailed, refetch } = usePaymentFinancialDocuments(filter);
  const { contextMsisdn, publishEventBasic } = useEventPublisher();
  const filters = [
    { index: 'ALL', translation: t('All') },
    { index: 'BILLS', translation: t('Bills') },
    { index: 'PAYMENTS', translation: t('Payments') },
  ] as const;

  // Publishes the view event whenever the screen gains focus, also on the way back from a bill,
  // and again if the context number changes while it has focus. Without useCallback each render
  // would pass a new function and run the effect again.
  useFocusEffect(
    useCallback(
      () => publishEventBasic('bills_payments_view', contextMsisdn),
      [publishEventBasic, contextMsisdn],
    ),
  );
  // Choosing BILLS sets the filter and publishes bills_click; going back to ALL just sets the
  // filter.
  const choose = (next: FinancialDocumentsFilter) => {
    setFilter(next);
    if (next !== 'ALL') publishEventBasic(clicks[next], contextMsisdn);
  };

  return (
    <ScrollContainer noScroll>
      <LongList
        data={entries}
        keyExtractor={keyOf}
        renderItem={({ item }) =>
          'bill' in item ? <BillTile bill={item.bill} /> : <PaymentTile payment={item.payment} />
        }
        ListHeaderComponent={
          <>
            <SelectedContextTile />
            <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
            <SegmentedControl marginBottom={24} items={filters} activeIndex={filter} onSetIndex={choose} />
            <AccessibilityTabHeader>
              {filters.find(({ index }) => index === filter)?.translation}
            </AccessibilityTabHeader>
            {isLoading && <SkeletonProductSection />}
            {hasFailed && <LoadProblem onRetry={refetch} />}
          </>
        }
      />
    </ScrollContainer>
  );
}
