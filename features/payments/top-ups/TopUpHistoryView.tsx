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

import type { TopUp } from './api';
import { TopUpTile } from './TopUpTile';
import { useTopUpHistory } from './useTopUpHistory';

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
  const content = () => {
    if (topUps.length > 0) return topUps.map((topUp, position) => <TopUpTile key={position} topUp={topUp} />);
    if (history.isLoading) return <SkeletonProductSection />;
    if (history.hasFailed) return <LoadProblem onRetry={history.refetch} />;
    return <NoTopUpsBanner />;
  };

  return (
    <ScrollContainer>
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
      {content()}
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
