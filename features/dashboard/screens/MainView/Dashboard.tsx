import { memo, useState } from 'react';
import { Dimensions, FlatList, type ScrollViewProps } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { longListStyles, scrollContainerStyles } from '@/ui-kit';

import type { DashboardRow } from './getDashboardRows';
import { ScrolledAwayContext } from './MainViewBanners';
import { MainViewFooter } from './MainViewFooter';
import { MainViewHeader } from './MainViewHeader';
import { NoAccounts } from './NoAccounts';
import { createRowTurns } from './rowTurns';
import { SectionHeading } from './SectionHeading';
import { MainViewServiceTile } from './tiles/MainViewServiceTile';
import type { TileActions } from './useTileActions';

/**
 * The component is memoised and compares these by reference, so the parent has to keep their
 * identity: a new actions object on each render would draw the list anew each time.
 */
interface DashboardProps {
  rows: DashboardRow[];
  actions: TileActions;
  onScroll: ScrollViewProps['onScroll'];
}

/** So many rows are drawn and filled with the screen itself. */
const FIRST_ROWS = 3;

const keyOf = ({ key }: DashboardRow) => key;

/** The one long list of the home screen. Only the rows near the window are drawn, and each asks for data in its turn. */
export const Dashboard = memo(function Dashboard({ rows, actions, onScroll }: DashboardProps) {
  const { t } = useTranslation('MainView');
  const [isScrolledAway, setScrolledAway] = useState(false);
  // Made once and kept in state, since the turns hold the waiting rows and known heights, which a
  // new object would lose. With a window 800 high, a rest at 2100 counts as scrolled away and one
  // at 800 does not.
  const [turns] = useState(() =>
    createRowTurns((offset) => setScrolledAway(offset > Dimensions.get('window').height)),
  );
  // A screen reader would lose its place in a row that is filled under it.
  const { isScreenReaderEnabled } = useScreenReader();
  // Rows 0 to 2 get no turns and so do not wait. A windowSize of 5 keeps about two window heights
  // of rows drawn on either side of the visible one.
  return (
    <ScrolledAwayContext value={isScrolledAway}>
      <FlatList
        data={rows}
        keyExtractor={keyOf}
        renderItem={({ item, index }) =>
          'heading' in item ? (
            <SectionHeading marginTop={8}>{t(item.heading)}</SectionHeading>
          ) : (
            <MainViewServiceTile
              row={item}
              actions={actions}
              turns={index < FIRST_ROWS || isScreenReaderEnabled ? undefined : turns}
            />
          )
        }
        ListHeaderComponent={MainViewHeader}
        ListEmptyComponent={NoAccounts}
        ListFooterComponent={MainViewFooter}
        ListFooterComponentStyle={longListStyles.footer}
        onTouchStart={turns.pause}
        onScroll={(event) => {
          turns.onScroll(event.nativeEvent.contentOffset.y);
          onScroll?.(event);
        }}
        style={longListStyles.list}
        contentContainerStyle={[
          scrollContainerStyles.scrollView,
          longListStyles.content,
          { paddingBottom: 60 },
        ]}
        initialNumToRender={FIRST_ROWS}
        maxToRenderPerBatch={2}
        windowSize={5}
      />
    </ScrolledAwayContext>
  );
});
