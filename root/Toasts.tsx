import { Fragment, useEffect, useMemo, type PropsWithChildren } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { selectLoggedIn, useAppSelector } from '@/core/store';
import { Box, Center, closeConfirmation, toastConfig, useLastingToasts, useReTheme } from '@/ui-kit';

/** The bar of a lost connection stands at least so far above the edge. */
const RAISED = 30;

/** Short messages over whatever is open, clear of the system's bars. What lasts stands below the screens. */
export function Toasts({ children }: PropsWithChildren) {
  const { background } = useReTheme().components.RootAppView;
  const insets = useSafeAreaInsets();
  const lasting = useLastingToasts();
  const hasLasting = lasting.length > 0;
  const own = useMemo(() => (hasLasting ? { ...insets, bottom: 0 } : insets), [insets, hasLasting]);
  const loggedIn = useAppSelector(selectLoggedIn);
  useEffect(() => closeConfirmation, [loggedIn]);
  return (
    <>
      <Box flex={1}>
        <SafeAreaInsetsContext value={own}>{children}</SafeAreaInsetsContext>
        <Toast config={toastConfig} type="NotificationToast" topOffset={own.top} />
      </Box>
      {hasLasting && (
        <Center
          backgroundColor={background}
          gap={8}
          paddingTop={8}
          paddingBottom={Math.max(RAISED, insets.bottom + 8)}
        >
          {lasting.map((toast, place) => (
            <Fragment key={place}>{toast}</Fragment>
          ))}
        </Center>
      )}
    </>
  );
}
