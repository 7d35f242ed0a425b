import { useMemo, type PropsWithChildren } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { Box, Center, toastConfig, useLastingToast, useReTheme } from '@/ui-kit';

/** The bar of a lost connection stands at least so far above the edge. */
const RAISED = 30;

/** Short messages over whatever is open, clear of the system's bars. What lasts stands below the screens. */
export function Toasts({ children }: PropsWithChildren) {
  const { background } = useReTheme().components.RootAppView;
  const insets = useSafeAreaInsets();
  const lasting = useLastingToast();
  const own = useMemo(() => (lasting ? { ...insets, bottom: 0 } : insets), [insets, lasting]);
  return (
    <>
      <Box flex={1}>
        <SafeAreaInsetsContext value={own}>{children}</SafeAreaInsetsContext>
        <Toast
          config={toastConfig}
          type="TarvikToast"
          position="bottom"
          topOffset={own.top}
          bottomOffset={own.bottom + 40}
        />
      </Box>
      {lasting && (
        <Center
          backgroundColor={background}
          paddingTop={8}
          paddingBottom={Math.max(RAISED, insets.bottom + 8)}
        >
          {lasting}
        </Center>
      )}
    </>
  );
}
