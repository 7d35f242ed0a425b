import type { ReactNode } from 'react';

import { Pressable } from '../../foundation';

interface CheckBoxWordsProps {
  /** Ticks the box; absent where it cannot be ticked. */
  onPress?: () => void;
  children: ReactNode;
}

/** What stands beside a check box ticks it, too. A screen reader has the words from the box itself. */
export const CheckBoxWords = ({ onPress, children }: CheckBoxWordsProps) => (
  <Pressable
    accessible={false}
    focusable={false}
    importantForAccessibility={onPress ? 'no-hide-descendants' : 'yes'}
    onPress={onPress}
    // On a phone "flex: 1" would leave it no width where the box stands in a row.
    style={{ flexGrow: 1, flexShrink: 1, paddingLeft: 12 }}
  >
    {children}
  </Pressable>
);
