/*
 * Lists the numbers from the discounts query, with a skeleton while it loads and a retry when it
 * ends without a list. Pressing a number sends its msisdn to the flow behind useDiscountActor,
 * which takes the customer on from there.
 */
import type { DiscountedNumber } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, LoadProblem, ScrollContainer, SkeletonProductSection, Typography } from '@/ui-kit';

import { DiscountsItem } from '../DiscountsItem';
import { useDiscountActor, useDiscountedNumbers } from '../useDiscounts';

/**
 * Any truthy status counts, and a number without discounts counts as 0. The sort is ascending, so
 * counts of 2, 0 and 1 are drawn as 0, 1, 2.
 */
const countReceived = ({ discounts = [] }: DiscountedNumber) =>
  discounts.filter(({ status }) => status).length;

/** What each number saves. Those that could save more stand first. */
export function DiscountsView() {
  const { t } = useTranslation('DiscountsView');
  const [, send] = useDiscountActor();
  const { numbers, isLoading, refetch } = useDiscountedNumbers();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Description')}</Typography>
      <Box marginTop={24}>
        {isLoading ? <SkeletonProductSection /> : null}
        {!isLoading && !numbers ? <LoadProblem onRetry={refetch} /> : null}
        {[...(numbers ?? [])]
          .sort((one, other) => countReceived(one) - countReceived(other))
          .map((item) => (
            <DiscountsItem
              key={item.msisdn}
              item={item}
              onPress={() => send({ type: 'ShowDiscountsListView', msisdn: item.msisdn })}
            />
          ))}
      </Box>
    </ScrollContainer>
  );
}
