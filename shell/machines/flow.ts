import { createContext, useContext } from 'react';
import type { AnyStateMachine } from 'xstate';

import { useActorCommons } from './flowMachines';
import type { FlowService } from './flowService';

/**
 * A flow that begins anew each time its screen opens. What is half done in one opening is unknown to the next, and goes
 * with its screen.
 */
export const createFlow = <M extends AnyStateMachine>(machine: M) => ({
  machine,
  Context: createContext<FlowService<M> | null>(null),
});

export type Flow<M extends AnyStateMachine> = ReturnType<typeof createFlow<M>>;

/** For the screens of a flow: its state now, a way to send events, and the way back. */
export function useFlow<M extends AnyStateMachine>({ Context }: Flow<M>) {
  const service = useContext(Context);
  if (!service) throw new Error('No flow above this screen');
  return useActorCommons(service);
}
