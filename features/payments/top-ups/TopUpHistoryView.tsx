/*
 * Shows the top-ups from useTopUpHistory under three tabs. The hook gives all three lists at once,
 * so a change of tab loads nothing here and just picks another list, which is then sorted. The
 * context tile and the tabs are the header of the long list, and scroll with it.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import {
  CampaignIcon,
  IconInformationTile,
  LoadProblem,
  ScrollContainer,
  SegmentedControl,
  SkeletonProductSection,
  useReTheme,
} from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import type { TopUp } from './api';
import { TopUpTile } from './TopUpTile';
import { useTopUpHistory } from './useTopUpHistory';

/**
 * Gives -1, 0 or 1 by plain string order, with a missing value counted as ''. A 0 for equal
 * statuses lets the || in inOrder go on to the date, where the swapped arguments put the later one
 * first.
 */
const compare = (one = '', other = '') => (one < other ? -1 : Number(one > other));

/** Those that still run first, and then the newest. */
const inOrder = (topUps: readonly TopUp[]) =>
  [...topUps].sort((a, b) => compare(a.status, b.status) || compare(b.topUpDate, a.topUpDate));

/** The top-ups of a year. */
export function TopUpHistoryView() {
  const { t } = useTranslation('TopUpHistoryView');
  const history = useTopUpHistory();
  const [tab, setTab] = useState<'All' | 'OneTime' | 'Recurring'>('All');
  useTitleAnnouncement(t('ViewTitles:TopUpHistory'));

  const lists = { All: history.allTopUps, OneTime: history.singleTopUps, Recurring: history.recurringTopUps };
  const topUps = inOrder(lists[tab]);
  // The order of the checks matters: an empty list means that there are no top-ups only when
  // nothing is loading and nothing has failed.
  const nothing = () => {
    if (history.isLoading) return <SkeletonProductSection />;
    if (history.hasFailed) return <LoadProblem onRetry={history.refetch} />;
    return <NoTopUpsBanner />;
  };

  // The container does not scroll, because the list inside it does so itself.
  return (
    <ScrollContainer noScroll>
      <LongList
        data={topUps}
        keyExtractor={(_topUp, position) => String(position)}
        renderItem={({ item }) => <TopUpTile topUp={item} />}
        ListHeaderComponent={
          <>
            <SelectedContextTile changeContextAllowed />
            <SegmentedControl
              marginBottom={24}
              items={[
                { index: 'All', translation: t('Tab.All') },
                { index: 'OneTime', translation: t('Tab.OneTime') },
                { index: 'Recurring', translation: t('Tab.Recurring') },
              ]}
              activeIndex={tab}
              onSetIndex={setTab}
            />
          </>
        }
        ListEmptyComponent={nothing()}
      />
    </ScrollContainer>
  );
}

function NoTopUpsBanner() {
  const { t } = useTranslation('TopUpHistoryView');
  const { icon } = useReTheme().components.InformationTile;
  return (
    <IconInformationTile icon={<CampaignIcon width={36} height={30} fill={icon} />} content={t('NoTopUps')} />
  );
}
