/*
 * Runs a four-state door machine through createFlowService and checks what a watcher sees, what is
 * logged and how an ended flow behaves. Each test gets a fresh service from open(), whose listener
 * records the state value at each publish while a spy stands in for console.info.
 */
import { setup } from 'xstate';

import { createFlowService } from './flowService';

const door = setup({
  types: { events: {} as { type: 'open' | 'close' | 'BACK' } | { type: 'enter'; code: string } },
}).createMachine({
  initial: 'closed',
  states: {
    closed: { on: { open: 'ajar' } },
    ajar: { on: { open: 'wide', BACK: 'closed' } },
    wide: { on: { enter: 'inside' } },
    inside: { type: 'final' },
  },
});

const open = () => {
  const log = jest.spyOn(console, 'info').mockImplementation();
  const flow = createFlowService(door);
  const seen: unknown[] = [];
  flow.subscribe(() => seen.push(flow.getState().value));
  return { flow, seen, log };
};

test('a list of events is one step for those who watch', () => {
  const { flow, seen } = open();
  flow.send(['open', 'open']);
  // The door passes through ajar on its way to wide, but inStep holds back the publish until the
  // list is done.
  expect(seen).toEqual(['wide']);
  expect(flow.getState().history?.value).toBe('closed');
});

test('an event that the state does not take changes nothing and tells no one', () => {
  const { flow, seen, log } = open();
  expect(flow.getState().can('BACK')).toBe(false);
  flow.send('BACK');
  expect(seen).toEqual([]);
  expect(log).not.toHaveBeenCalled();
});

test('a flow that has ended takes events again after a restart, and its watchers stay', () => {
  const { flow, seen } = open();
  flow.send(['open', 'open', { type: 'enter', code: '1234' }]);
  // Dropped, because send returns early once state.ended is true: no entry stands between inside
  // and closed.
  flow.send('open');
  flow.restart();
  flow.send('open');
  expect(seen).toEqual(['inside', 'closed', 'ajar']);
});

test('the log names the event but never what it carries', () => {
  const { flow, log } = open();
  flow.send(['open', 'open', { type: 'enter', code: '1234' }]);
  expect(log.mock.calls.flat()).toEqual(['"closed" -> enter -> "inside"']);
});
