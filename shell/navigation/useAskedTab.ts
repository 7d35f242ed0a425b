import { useState } from 'react';

/**
 * Which tab of a screen is open. Whoever opens the screen may ask for one, also where it is in front already: then only its
 * parameters change.
 */
export function useAskedTab<Tab extends string>(params: { initialTab?: Tab } | undefined) {
  const [held, hold] = useState({ params, tab: params?.initialTab });
  if (held.params !== params) hold({ params, tab: params?.initialTab ?? held.tab });
  return [held.tab, (tab: Tab) => hold({ params, tab })] as const;
}
