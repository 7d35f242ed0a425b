import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { AnyStateMachine } from 'xstate';

import { useReTheme } from '@/ui-kit';

import { useFlow, type Flow } from '../machines/flow';
import { createFlowService, type FlowEvent, type FlowStep } from '../machines/flowService';
import { headerNavigationOptions } from './headerNavigationOptions';
import { registerScreens } from './registerScreens';
import { useAppNavigation, type Routes, type ScreenRecord } from './routes';
import { useBackPress } from './useBackPress';

const Stack = createNativeStackNavigator<Routes>();

type Outer<Step> = Step extends `${infer State}.${string}` ? State : Step;

/** The screen of each state of a flow. In one without a screen, whatever shows stays. */
export type StateScreens<F extends { machine: AnyStateMachine }> = Record<
  Outer<FlowStep<F['machine']>> & string,
  ScreenRecord | undefined
>;

interface FlowStackProps<M extends AnyStateMachine> {
  flow: Flow<M>;
  screens: StateScreens<Flow<M>>;
  /** What whoever opens the flow has chosen already. */
  first?: FlowEvent<M>;
}

function start<M extends AnyStateMachine>({ machine }: Flow<M>, first?: FlowEvent<M>) {
  const service = createFlowService(machine);
  if (first) service.send(first);
  return service;
}

/**
 * One route for a whole flow, which begins when the route opens: it shows the screen of the machine's state, and closes
 * when the flow has ended.
 */
export function FlowStack<M extends AnyStateMachine>({ flow, first, screens }: FlowStackProps<M>) {
  const { params } = useRoute();
  const [opening, setOpening] = useState(() => ({ params, count: 0, service: start(flow, first) }));
  // A link can open the flow that is in front already, for something else.
  if (opening.params !== params)
    setOpening({ params, count: opening.count + 1, service: start(flow, first) });
  return (
    <flow.Context value={opening.service}>
      <FlowScreens key={opening.count} flow={flow} screens={screens} />
    </flow.Context>
  );
}

function FlowScreens<M extends AnyStateMachine>({ flow, screens }: FlowStackProps<M>) {
  const navigation = useAppNavigation();
  const theme = useReTheme();
  const [{ step, ended, can }, , { goBack }] = useFlow(flow);
  const [outer] = (step as string).split('.');
  const current = screens[outer as keyof typeof screens];
  const [shown, setShown] = useState(current);
  if (current && current !== shown) setShown(current);
  useBackPress(goBack);

  useEffect(() => {
    if (ended) navigation.goBack();
  }, [ended, navigation]);

  if (!shown) return null;
  return (
    <Stack.Navigator screenOptions={headerNavigationOptions(theme, goBack, () => can('BACK' as never))}>
      {registerScreens(Stack, [shown])}
    </Stack.Navigator>
  );
}
