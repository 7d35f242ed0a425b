/*
 * Builds the outermost tree of the app and holds it back until it can be drawn. App waits for the
 * typefaces and for the stored redux state, then mounts StartedApp, which wraps theme, store,
 * avatars, flow machines, flags and session gate around RootAppView. The link that opened the app
 * travels down as a promise; RootAppView unwraps it with use.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { Suspense, useDeferredValue, useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import './atLoad';

import { queryClient } from '@/core/api';
import { FeatureFlagsProvider } from '@/core/flags';
import { settings } from '@/core/settings';
import { persistor, store } from '@/core/store';
import { useFonts } from '@/platform/fonts';
import { initializeHMSMap } from '@/platform/huaweiKits';
import { KeyboardSpace } from '@/platform/keyboard';
import { getInitialLink } from '@/platform/links';
import { hideSplash } from '@/platform/splash';
import { StatusBar } from '@/platform/statusBar';
import { activityProps } from '@/platform/userActivity';
import { SessionGate } from '@/shell/session';
import { reDarkTheme, reLightTheme, SystemAlertHost, ThemeProvider } from '@/ui-kit';

import { AppErrorBoundary } from './AppErrorBoundary';
import { AvatarStateProvider } from './AvatarStateProvider';
import { RootAppView, type RootAppViewProps } from './RootAppView';
import { FlowMachineContextProvider } from './FlowMachineContextProvider';
import { faces } from './fonts';
import { logBuild } from './logBuild';

/**
 * Stands outside App to keep its identity: useSyncExternalStore subscribes anew whenever it is
 * given another function.
 */
const onStoreState = (listener: () => void) => persistor.subscribe(listener);
const isRestored = () => persistor.getState().bootstrapped;

/** Draws nothing until the typefaces are there and everything stored is back. */
export function App() {
  const hasFonts = useFonts(faces);
  // The snapshot is the bootstrapped flag alone, so other changes of the persistor do not draw App
  // again.
  const hasState = useSyncExternalStore(onStoreState, isRestored);
  // Put off, the first drawing is made in small steps, and the page answers in between.
  const isReady = useDeferredValue(hasFonts && hasState, false);
  // Asked for with each window: a process may live on and have another.
  const [link] = useState(getInitialLink);
  // React would take a returned value for a cleanup function; void drops it.
  useEffect(() => void initializeHMSMap(settings.mapKitKey), []);
  // Waits for the typefaces but not for the stored state.
  useEffect(() => {
    if (hasFonts) logBuild();
  }, [hasFonts]);
  return (
    <QueryClientProvider client={queryClient}>
      <KeyboardSpace>
        <SafeAreaProvider>
          <Suspense>{isReady && <StartedApp link={link} />}</Suspense>
        </SafeAreaProvider>
      </KeyboardSpace>
    </QueryClientProvider>
  );
}

/**
 * The error boundary stands inside theme and store, so its fallback can still use both, while
 * SystemAlertHost stands beside it and outlives a failure of the screens. The splash goes once the
 * View has its layout, which cannot happen before App is ready.
 */
const StartedApp = ({ link }: RootAppViewProps) => (
  <ThemeProvider lightTheme={reLightTheme} darkTheme={reDarkTheme}>
    <StatusBar />
    <Provider store={store}>
      <AvatarStateProvider>
        <View style={{ flex: 1 }} onLayout={hideSplash} {...activityProps}>
          <AppErrorBoundary>
            <FlowMachineContextProvider>
              <FeatureFlagsProvider>
                <SessionGate>
                  <RootAppView link={link} />
                </SessionGate>
              </FeatureFlagsProvider>
            </FlowMachineContextProvider>
          </AppErrorBoundary>
          <SystemAlertHost />
        </View>
      </AvatarStateProvider>
    </Provider>
  </ThemeProvider>
);
