import { useEffect, useState, type PropsWithChildren } from 'react';

import { loginNavigatorMachine } from '@/features/sign-in';
import {
  createFlowService,
  FlowMachineContext,
  onboardingMachine,
  type FlowServices,
} from '@/shell/machines';

const startServices = (): FlowServices => ({
  loginService: createFlowService(loginNavigatorMachine),
  setupService: createFlowService(onboardingMachine),
});

/** Starts each flow machine once; they live as long as the app. */
export function FlowMachineContextProvider({ children }: PropsWithChildren) {
  const [services] = useState(startServices);
  useEffect(() => () => Object.values(services).forEach((service) => service.stop()), [services]);
  return <FlowMachineContext value={services}>{children}</FlowMachineContext>;
}
