import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import type { ScreenProps } from '@/shell/navigation';
import { ScrollContainer } from '@/ui-kit';

import { Installments } from './Installments';

/** Everything that the customer pays off in instalments. */
export function InstallmentsView({ route }: ScreenProps<'InstallmentsView'>) {
  const { publishEventBasic } = useEventPublisher();
  const event = route.params?.bannerId ? 'installments_banner_click' : 'installments_tab_view';
  useFocusEffect(useCallback(() => publishEventBasic(event), [publishEventBasic, event]));
  return (
    <ScrollContainer>
      <Installments all />
    </ScrollContainer>
  );
}
