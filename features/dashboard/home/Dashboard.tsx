/*
 * Draws the home screen as a single list whose header, empty state and footer are components of
 * their own, so that all of it scrolls together. The rows come ready-made from the caller: a row
 * with a heading becomes a section title, any other a service tile that is handed the shared
 * actions.
 */
import { memo } from 'react';
import type { ScrollViewProps } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { LongList } from '@/ui-kit/longList';

import type { DashboardRow } from '../accounts/getDashboardRows';
import { MainViewFooter } from './MainViewFooter';
import { MainViewHeader } from './MainViewHeader';
import { NoAccounts } from './NoAccounts';
import { SectionHeading } from './SectionHeading';
import { MainViewServiceTile } from '../accounts/MainViewServiceTile';
import type { TileActions } from '../accounts/useTileActions';

interface DashboardProps {
  rows: DashboardRow[];
  actions: TileActions;
  onScroll: ScrollViewProps['onScroll'];
}

/**
 * Defined outside the component so that its identity stays the same between renders. Keys must be
 * unique within the list, headings included.
 */
const keyOf = ({ key }: DashboardRow) => key;

/** The one long list of the home screen. Each row near the window asks for its own data. */
export const Dashboard = memo(function Dashboard({ rows, actions, onScroll }: DashboardProps) {
  const { t } = useTranslation('MainView');
  return (
    <LongList
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) =>
        'heading' in item ? (
          <SectionHeading marginTop={8}>{t(item.heading)}</SectionHeading>
        ) : (
          <MainViewServiceTile row={item} actions={actions} />
        )
      }
      ListHeaderComponent={MainViewHeader}
      ListEmptyComponent={NoAccounts}
      ListFooterComponent={MainViewFooter}
      onScroll={onScroll}
      contentContainerStyle={{ paddingBottom: 60 }}
      // A row is as high as half a screen.
      initialNumToRender={3}
      maxToRenderPerBatch={2}
    />
  );
});
