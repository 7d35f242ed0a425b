/*
 * Picks the texts for the free funds screen: the operator's answer when it is whole, otherwise
 * translations built into the app for the type of number. The built-in texts also serve while the
 * answer is still on its way.
 */
import { useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { t } from '@/core/i18n';
import { useHelp } from '@/features/care';

import { useFreeFundsQuery, type FreeFundsContent } from './api';

/**
 * These numbers are part of the translation keys, so a longer list needs new texts as well.
 */
const reasons = [1, 2, 3] as const;
const options = [1, 2, 3, 4] as const;

const getBuiltInContent = (isPrepaid: boolean): FreeFundsContent => ({
  title: t(`FreeFundsView:Title.${isPrepaid ? 'Prepaid' : 'Postpaid'}`),
  content: t(`FreeFundsView:Content.${isPrepaid ? 'Prepaid' : 'Postpaid'}`),
  contentItem: isPrepaid
    ? reasons.map((order) => ({ order, content: t(`FreeFundsView:ContentItem.${order}.Content`) }))
    : undefined,
  optionsTitle: t('FreeFundsView:OptionsTitle'),
  options: options.map((order) => ({
    order,
    title: t(`FreeFundsView:Options.${order}.Title`),
    content: t(`FreeFundsView:Options.${order}.Content`),
  })),
});

/**
 * One missing or empty text rejects the whole answer, so the two sources are never mixed.
 * `contentItem` may be absent, and an empty `options` array still passes.
 */
const isWhole = (content?: Partial<FreeFundsContent>): content is FreeFundsContent =>
  Boolean(content?.title && content.content && content.optionsTitle && content.options);

/** What the operator says about money left on the account, or else what the app knows itself. */
export function useFreeFunds() {
  const { selectedMsisdn, checkSelectedType } = useChangeContext();
  const { data } = useFreeFundsQuery(selectedMsisdn);
  const { openRefundForm } = useHelp();
  const isPrepaid = checkSelectedType([AccountType.PREPAID]) === true;
  return { content: isWhole(data) ? data : getBuiltInContent(isPrepaid), isPrepaid, openRefundForm };
}
