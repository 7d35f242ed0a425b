import { createContext, useContext, useMemo, useSyncExternalStore } from 'react';
import type { AnyStateMachine } from 'xstate';

import type { FlowService, FlowState } from './flowService';

/** The flows that live as long as the app, by their services' names. Each feature adds its own beside its table. */
export interface FlowMachines {}

export type FlowServices = { [Name in keyof FlowMachines]: FlowService<FlowMachines[Name]> };

export const FlowMachineContext = createContext<FlowServices | null>(null);

export function useFlowServices() {
  const services = useContext(FlowMachineContext);
  if (!services) throw new Error('No flow machines above this screen');
  return services;
}

export type ActorCommons<M extends AnyStateMachine> = readonly [
  state: FlowState<M>,
  send: FlowService<M>['send'],
  operations: { restart: () => void; goBack: () => void; stop: () => void },
];

/** What a screen of a flow needs of its machine: the state now, a way to send events, and the way back. */
export function useActorCommons<M extends AnyStateMachine>(service: FlowService<M>): ActorCommons<M> {
  const state = useSyncExternalStore(service.subscribe, service.getState, service.getState);
  return useMemo(() => {
    const goBack = () => service.send('BACK' as never);
    return [state, service.send, { restart: service.restart, goBack, stop: service.stop }];
  }, [service, state]);
}

export const useFlowActorCommons = <Name extends keyof FlowMachines>(
  name: Name,
): ActorCommons<FlowMachines[Name]> => useActorCommons<FlowMachines[Name]>(useFlowServices()[name]);

export const useLoginActor = () => useFlowActorCommons('loginService');
export const useOnboardingActor = () => useFlowActorCommons('setupService');
