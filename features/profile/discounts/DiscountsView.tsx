/*
 * Lists the numbers with their savings, ordered by how few discounts they have received. Pressing
 * a number sends it to the discounts flow, which moves on to that number's own list. While there
 * are no rows, the list shows a skeleton during loading, nothing if the answer was empty, and a
 * retry if no data came.
 */
import type { DiscountedNumber } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, LoadProblem, ScrollContainer, SkeletonProductSection, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { DiscountsItem } from './DiscountsItem';
import { useDiscountActor } from './useDiscountActor';
import { useDiscounts } from './useDiscounts';

const countReceived = ({ discounts = [] }: DiscountedNumber) =>
  discounts.filter(({ status }) => status).length;
/**
 * Ascending by received discounts: a number with 1 of 2 against one with 2 of 2 gives 1 - 2 = -1
 * and stands first. Equal counts keep the order in which they were loaded.
 */
const bySavings = (one: DiscountedNumber, other: DiscountedNumber) =>
  countReceived(one) - countReceived(other);

/** What each number saves. Those that could save more stand first. */
export function DiscountsView() {
  const { t } = useTranslation('DiscountsView');
  const [, send] = useDiscountActor();
  const { numbers, isLoading, refetch } = useDiscounts();

  return (
    <ScrollContainer noScroll>
      <LongList
        data={numbers && [...numbers].sort(bySavings)}
        keyExtractor={({ msisdn }) => msisdn}
        renderItem={({ item }) => (
          <DiscountsItem
            item={item}
            onPress={() => send({ type: 'ShowDiscountsListView', msisdn: item.msisdn })}
          />
        )}
        ListHeaderComponent={
          <Box marginBottom={24}>
            <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
            <Typography variant="bodyMedium2">{t('Description')}</Typography>
          </Box>
        }
        ListEmptyComponent={
          isLoading ? <SkeletonProductSection /> : numbers ? null : <LoadProblem onRetry={refetch} />
        }
      />
    </ScrollContainer>
  );
}
