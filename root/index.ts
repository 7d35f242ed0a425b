import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';

import { queryClient } from '@/core/api';
import { store } from '@/core/store';
import { startInSteps } from '@/platform/tasks';
import { onboardingMachine } from '@/shell/machines';
import { Box } from '@/ui-kit';
import { SplashAnimation } from '@/ui-kit/icons';

import { App } from './App';

// A module runs when something of it is first used (metro.config.js). The heavy ones of the first screen are used here,
// each in a step of its own.
startInSteps(
  [
    () => registerRootComponent,
    () => configureStore,
    () => store,
    () => queryClient,
    () => SplashAnimation,
    () => Box,
    () => onboardingMachine,
  ],
  () => registerRootComponent(App),
);
