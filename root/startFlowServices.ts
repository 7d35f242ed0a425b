import { loginNavigatorMachine } from '@/features/sign-in/machines';
import { createFlowService, type FlowServices } from '@/shell/machines';

import { onboardingOnThisDevice } from './signed-in/onboardingOnThisDevice';

/** Starts the flows that live as long as the app, each in its first state. */
export const startFlowServices = (): FlowServices => ({
  loginService: createFlowService(loginNavigatorMachine),
  setupService: createFlowService(onboardingOnThisDevice),
});
