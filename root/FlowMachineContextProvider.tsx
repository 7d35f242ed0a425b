import { useEffect, useState, type PropsWithChildren } from 'react';

import { FlowMachineContext } from '@/shell/machines';

import { startFlowServices } from './startFlowServices';

/** Starts each flow machine once; they live as long as the app. */
export function FlowMachineContextProvider({ children }: PropsWithChildren) {
  const [services] = useState(startFlowServices);
  useEffect(() => () => Object.values(services).forEach((service) => service.stop()), [services]);
  return <FlowMachineContext value={services}>{children}</FlowMachineContext>;
}
