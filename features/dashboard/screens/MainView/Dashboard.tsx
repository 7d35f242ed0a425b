import { memo } from 'react';
import { FlatList, type ScrollViewProps } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { longListStyles, scrollContainerStyles } from '@/ui-kit';

import type { DashboardRow } from './getDashboardRows';
import { MainViewFooter } from './MainViewFooter';
import { MainViewHeader } from './MainViewHeader';
import { NoAccounts } from './NoAccounts';
import { SectionHeading } from './SectionHeading';
import { MainViewServiceTile } from './tiles/MainViewServiceTile';
import type { TileActions } from './useTileActions';

interface DashboardProps {
  rows: DashboardRow[];
  actions: TileActions;
  onScroll: ScrollViewProps['onScroll'];
}

const keyOf = ({ key }: DashboardRow) => key;

/** The one long list of the home screen. Only the rows near the window are drawn, and only those ask for data. */
export const Dashboard = memo(function Dashboard({ rows, actions, onScroll }: DashboardProps) {
  const { t } = useTranslation('MainView');
  return (
    <FlatList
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
      ListFooterComponentStyle={longListStyles.footer}
      onScroll={onScroll}
      style={longListStyles.list}
      contentContainerStyle={[
        scrollContainerStyles.scrollView,
        longListStyles.content,
        { paddingBottom: 60 },
      ]}
      initialNumToRender={3}
      maxToRenderPerBatch={2}
      windowSize={5}
    />
  );
});
