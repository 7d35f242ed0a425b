import {
  createActor,
  type AnyStateMachine,
  type EventFromLogic,
  type StateFrom,
  type StateValue,
  type StateValueFrom,
} from 'xstate';

/** An event that carries nothing may be given by its name alone. */
type Name<E> = E extends { type: infer T } ? (Exclude<keyof E, 'type'> extends never ? T : never) : never;
export type FlowEvent<M extends AnyStateMachine> = EventFromLogic<M> | Name<EventFromLogic<M>>;

type Path<V> = V extends string
  ? V
  : {
      [K in keyof V & string]: K | (V[K] extends undefined ? never : `${K}.${Path<NonNullable<V[K]>>}`);
    }[keyof V & string];
/** "Parent.Child" for each state that the machine has. */
export type FlowPath<M extends AnyStateMachine> = Path<StateValueFrom<M>>;

type Innermost<V> = V extends string
  ? V
  : { [K in keyof V & string]: `${K}.${Innermost<V[K]>}` }[keyof V & string];
/** The same for the innermost states alone: in one of them the machine stands. */
export type FlowStep<M extends AnyStateMachine> = Innermost<StateFrom<M>['value']>;

/** What a screen sees of a machine's state. */
export interface FlowState<M extends AnyStateMachine> {
  value: StateValueFrom<M>;
  step: FlowStep<M>;
  context: StateFrom<M>['context'];
  matches: (path: FlowPath<M>) => boolean;
  can: (event: FlowEvent<M>) => boolean;
  /** A final state is reached. */
  ended: boolean;
  /** The state before the last step; none after a start. */
  history: FlowState<M> | null;
}

/** One flow machine that lives as long as the app. Its listeners stay attached when it starts anew. */
export interface FlowService<M extends AnyStateMachine> {
  getState: () => FlowState<M>;
  subscribe: (listener: () => void) => () => void;
  /** A list is one step: listeners see only where it ends. */
  send: (events: FlowEvent<M> | FlowEvent<M>[]) => void;
  restart: () => void;
  stop: () => void;
}

const record = (event: unknown) => (typeof event === 'string' ? { type: event } : event) as { type: string };

const stepOf = (value: StateValue): string =>
  typeof value === 'string'
    ? value
    : Object.entries(value)
        .map(([parent, inner = '']) => `${parent}.${stepOf(inner)}`)
        .join();

export function createFlowService<M extends AnyStateMachine>(machine: M): FlowService<M> {
  const listeners = new Set<() => void>();
  let inStep = false;
  let lastEvent = 'start';
  let actor = start();
  let state = read(null);

  function start() {
    const next = createActor(machine as AnyStateMachine).start();
    next.subscribe(() => {
      if (next !== actor || inStep) return;
      lastEvent = 'done';
      publish(state);
    });
    return next;
  }

  function read(history: FlowState<M> | null): FlowState<M> {
    const snapshot = actor.getSnapshot() as StateFrom<M>;
    return {
      value: snapshot.value as StateValueFrom<M>,
      step: stepOf(snapshot.value as StateValue) as FlowStep<M>,
      context: snapshot.context as StateFrom<M>['context'],
      matches: (path) => snapshot.matches(path as never),
      can: (event) => snapshot.can(record(event) as never),
      ended: snapshot.status !== 'active',
      // One step back is enough, and a longer chain would never be freed.
      history: history && { ...history, history: null },
    };
  }

  function publish(history: FlowState<M> | null) {
    const next = read(history);
    // Events can carry codes and personal data: their names alone are logged.
    console.info(
      `${JSON.stringify(history?.value ?? null)} -> ${lastEvent} -> ${JSON.stringify(next.value)}`,
    );
    state = next;
    listeners.forEach((listener) => listener());
  }

  return {
    getState: () => state,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    send: (events) => {
      // A flow that has ended takes nothing until it starts anew.
      if (state.ended) return;
      const before: unknown = actor.getSnapshot();
      inStep = true;
      for (const event of Array.isArray(events) ? events : [events]) {
        lastEvent = record(event).type;
        actor.send(record(event));
      }
      inStep = false;
      if (actor.getSnapshot() !== before) publish(state);
    },
    restart: () => {
      actor.stop();
      actor = start();
      lastEvent = 'restart';
      publish(null);
    },
    stop: () => void actor.stop(),
  };
}
