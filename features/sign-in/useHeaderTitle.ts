import { useLayoutEffect } from 'react';

import { useAppNavigation } from '@/shell/navigation';

/** For a screen whose title depends on the device. */
export function useHeaderTitle(title: string) {
  const navigation = useAppNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
