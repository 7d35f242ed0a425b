import { useIsFocused } from '@react-navigation/native';
import { Activity, useDeferredValue, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import type { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetClientStartupData } from '@/core/api';
import { setInert } from '@/platform/accessibility';
import { ScreenErrorBoundary } from '@/shell/navigation';
import { Box } from '@/ui-kit';

/** Whether the page can be drawn ahead: what the customer has is known, and its code has come. */
function useIsAtHand(preload: () => Promise<boolean>) {
  const { isSuccess } = useGetClientStartupData(true);
  const [isAtHand, setAtHand] = useState(false);
  useEffect(() => {
    if (isSuccess) void preload().then(setAtHand);
  }, [isSuccess, preload]);
  return isAtHand;
}

interface TabPageProps {
  /** Loads the area's code. */
  preload: () => Promise<boolean>;
  /** A finger has been on its tab, or has swiped towards it. */
  isApproached: boolean;
  children: ReactNode;
}

/**
 * The page of one tab. It is drawn out of sight when there is nothing else to do, so that a press only has to show it.
 * It sleeps until the customer turns to it: none of its effects run, and it sends no request.
 */
export function TabPage({ preload, isApproached, children }: TabPageProps) {
  const page = useRef<View>(null);
  const isFocused = useIsFocused();
  const isAtHand = useIsAtHand(preload);
  const [isAwake, setAwake] = useState(isFocused);
  if (!isAwake && (isFocused || isApproached)) setAwake(true);

  // The keyboard reaches the page in sight only. Making the other one inert is slow in a browser, and can wait.
  const isInert = !useDeferredValue(isFocused) && !isFocused;
  useEffect(() => setInert(page, isInert), [isInert]);

  // The bar of tabs keeps clear of the lower edge, so that pages above it need not.
  const insets = useSafeAreaInsets();
  const insetsAboveTabs = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);

  return (
    <Box ref={page} flex={1}>
      <SafeAreaInsetsContext value={insetsAboveTabs}>
        <Activity mode={isAwake ? 'visible' : 'hidden'}>
          {(isAwake || isAtHand) && <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
        </Activity>
      </SafeAreaInsetsContext>
    </Box>
  );
}
