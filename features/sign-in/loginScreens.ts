import type { FlowPath, FlowState } from '@/shell/machines';
import type { RouteTarget } from '@/shell/navigation';

import type { loginNavigatorMachine } from './machines/loginMachine';

type LoginMachine = typeof loginNavigatorMachine;

/** The screen of each state; the first that is active holds. A state without one leaves the screen as it is. */
const screens: [FlowPath<LoginMachine>, RouteTarget][] = [
  ['UserTypeSelectionView', ['UserTypeSelectionView']],
  ['AccountBenefitsView', ['AccountBenefitsView']],
];

const comesFromForm = (history: FlowState<LoginMachine> | null) =>
  Boolean(history?.matches('LoginReceived') || history?.matches('SSOLoginView'));

export function screenOfState(state: FlowState<LoginMachine>): RouteTarget | undefined {
  if (state.matches('SSOLoginView.Form') && !comesFromForm(state.history)) return ['SSOLoginView'];
  return screens.find(([path]) => state.matches(path))?.[1];
}
