/*
 * Lists the customer's instalment products from all agreements in one long list and reports an
 * event whenever the screen gains focus. The plans come from useInstallments; its loading state,
 * error and retry go to the heading, while the navigation function stays here for the tiles.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import type { ScreenProps } from '@/shell/navigation';
import { ScrollContainer } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { InstallmentsHeading } from './InstallmentsHeading';
import { InstallmentsTile } from './InstallmentsTile';
import { RenameButton } from './RenameButton';
import { useInstallments } from './useInstallments';

/** Everything that the customer pays off in instalments. */
export function InstallmentsView({ route }: ScreenProps<'InstallmentsView'>) {
  const { publishEventBasic } = useEventPublisher();
  const event = route.params?.bannerId ? 'installments_banner_click' : 'installments_tab_view';
  // The effect runs again whenever its callback changes while the screen is focused, so
  // useCallback is needed: an inline function would send the event on every render.
  useFocusEffect(useCallback(() => publishEventBasic(event), [publishEventBasic, event]));
  const { moveToInstallmentsDetails, ...plans } = useInstallments(true);
  // The list scrolls by itself, hence noScroll on the container. The footer is held back until
  // loading ends, so the rename button does not stand below an unfinished list.
  return (
    <ScrollContainer noScroll>
      <LongList
        data={plans.instalmentPlans}
        // Two of one thing may stand on one agreement.
        keyExtractor={(_item, position) => String(position)}
        renderItem={({ item }) => (
          <InstallmentsTile item={item} onPress={() => moveToInstallmentsDetails(item)} />
        )}
        ListHeaderComponent={<InstallmentsHeading {...plans} />}
        ListFooterComponent={plans.isLoading ? null : RenameButton}
      />
    </ScrollContainer>
  );
}
