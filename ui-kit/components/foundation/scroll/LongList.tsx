import { useRef } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { accessibilityProps } from '@/platform/accessibility/accessibilityProps';
import { updateScrollStop } from '@/platform/focus';

import { longListStyles } from './longListStyles';
import { scrollContainerStyles } from './scrollContainerStyles';
import { useReadable } from './useReadable';

/**
 * For whatever can hold a row for each number: it fills its parent and draws only the rows near the window, so each may
 * ask for data of its own. It takes what React Native's `FlatList` takes. A list that uses its rows again for others
 * scrolls a little lighter, but loses the order of the keyboard.
 */
export function LongList<Row>({ contentContainerStyle, ...props }: FlatListProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  const importantForAccessibility = useReadable() ? 'auto' : 'no-hide-descendants';
  return (
    <FlatList
      ref={list}
      onContentSizeChange={() => updateScrollStop(list.current)}
      keyboardShouldPersistTaps="handled"
      windowSize={5}
      style={longListStyles.list}
      contentContainerStyle={[
        scrollContainerStyles.scrollView,
        longListStyles.content,
        contentContainerStyle,
      ]}
      ListFooterComponentStyle={longListStyles.footer}
      {...accessibilityProps({ importantForAccessibility } as const)}
      {...props}
    />
  );
}
