import { QueryClientProvider } from '@tanstack/react-query';
import { Suspense, useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import './atLoad';

import { queryClient } from '@/core/api';
import { FeatureFlagsProvider } from '@/core/flags';
import { persistor, store } from '@/core/store';
import { useFonts } from '@/platform/fonts';
import { hideSplash } from '@/platform/splash';
import { StatusBar } from '@/platform/statusBar';
import { reDarkTheme, reLightTheme, SystemAlertHost, ThemeProvider } from '@/ui-kit';

import { AvatarStateProvider } from './AvatarStateProvider';
import { RootAppView } from './RootAppView';
import { FlowMachineContextProvider } from './FlowMachineContextProvider';
import { faces } from './fonts';
import { logBuild } from './logBuild';

export function App() {
  const hasFonts = useFonts(faces);
  useEffect(() => {
    if (hasFonts) logBuild();
  }, [hasFonts]);
  if (!hasFonts) return null;
  return (
    <QueryClientProvider client={queryClient}>
      <SafeAreaProvider>
        <ThemeProvider lightTheme={reLightTheme} darkTheme={reDarkTheme}>
          <StatusBar />
          <Provider store={store}>
            <PersistGate persistor={persistor}>
              <AvatarStateProvider>
                <View style={{ flex: 1 }} onLayout={hideSplash}>
                  <FlowMachineContextProvider>
                    <FeatureFlagsProvider>
                      <Suspense>
                        <RootAppView />
                      </Suspense>
                    </FeatureFlagsProvider>
                  </FlowMachineContextProvider>
                  <SystemAlertHost />
                </View>
              </AvatarStateProvider>
            </PersistGate>
          </Provider>
        </ThemeProvider>
      </SafeAreaProvider>
    </QueryClientProvider>
  );
}
