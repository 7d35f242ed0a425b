/*
 * Checks that each opening of a flow's route runs a machine of its own. One component serves both
 * steps and tells them apart by its heading. Its second button pushes the same route again, so two
 * copies of the flow lie on top of each other in the outer stack.
 */
import { screen as shown } from '@testing-library/react-native';
import { setup } from 'xstate';

import { createFlow, useFlow } from '@/shell/machines';
import { openGroup, press } from '@/test/openGroup';
import { PrimaryButton, Typography } from '@/ui-kit';

import { FlowStack } from './FlowStack';
import { loadedScreen, useAppNavigation } from './routes';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const flow = createFlow(
  setup({ types: { events: {} as { type: 'Next' | 'BACK' } } }).createMachine({
    initial: 'DocumentsView',
    states: {
      DocumentsView: { on: { Next: 'AccountView', BACK: 'Left' } },
      AccountView: { on: { BACK: 'DocumentsView' } },
      Left: { type: 'final' },
    },
  }),
);

function Step() {
  const [{ value }, send] = useFlow(flow);
  const navigation = useAppNavigation();
  return (
    <>
      <Typography accessibilityRole="header">
        {value === 'AccountView' ? 'Krok drugi' : 'Krok pierwszy'}
      </Typography>
      <PrimaryButton onPress={() => send('Next')}>Dalej</PrimaryButton>
      <PrimaryButton onPress={() => navigation.push('SharingGroup')}>Otwórz ponownie</PrimaryButton>
    </>
  );
}

/**
 * Left needs no screen: the last one stays drawn while the route closes.
 */
const steps = {
  DocumentsView: loadedScreen('DocumentsView', Step, { titleKey: null }),
  AccountView: loadedScreen('AccountView', Step, { titleKey: null }),
  Left: undefined,
};
/**
 * The flow's own stack draws the header, so the outer route hides its one.
 */
const group = [
  loadedScreen('SharingGroup', () => <FlowStack flow={flow} screens={steps} />, { headerShown: false }),
];

test('a flow that is opened a second time begins anew, and leaves the first where it was', async () => {
  await openGroup(group, 'SharingGroup');
  await press('Dalej');
  shown.getByRole('header', { name: 'Krok drugi' });
  await press('Otwórz ponownie');
  shown.getByRole('header', { name: 'Krok pierwszy' });
  // The second copy is at DocumentsView, where BACK leads to the final state Left. That closes its
  // route and uncovers the first, still at AccountView.
  await press('Wstecz');
  shown.getByRole('header', { name: 'Krok drugi' });
});
