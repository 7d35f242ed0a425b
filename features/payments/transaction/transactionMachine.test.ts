/*
 * Sends lists of events to a payment flow and compares the state in which it comes to rest. Each
 * row creates its own service, so nothing passes from one row to the next. The last test looks at
 * the context instead of the state.
 */
import { createFlowService, type FlowEvent } from '@/shell/machines';

import { transactionMachine } from './transactionMachine';

type Event = FlowEvent<typeof transactionMachine>;

const first = { type: 'Initialize', transactionId: '1', transactionUrl: '/1' } as const;
const second = { type: 'Initialize', transactionId: '2', transactionUrl: '/2' } as const;
const web = 'TransactionGenericWebView';
/**
 * A state with children is reported as an object, so `status('Pending')` is `{
 * TransactionStatusView: 'Pending' }`, while the states without children are plain strings.
 */
const status = (child: string) => ({ TransactionStatusView: child });

test.each<[string, Event[], unknown]>([
  ['waits once the page is done', ['TransactionCompleted'], status('Pending')],
  [
    'hears only once that the page is done',
    ['TransactionCompleted', 'TransactionCompleted'],
    status('Pending'),
  ],
  [
    'keeps its first outcome',
    ['TransactionCompleted', 'TransactionSuccess', 'TransactionTimeout'],
    status('Success'),
  ],
  [
    'stays timed out',
    ['TransactionCompleted', 'TransactionTimeout', 'TransactionSuccess'],
    status('Timeout'),
  ],
  ['can be closed while it waits', ['TransactionCompleted', 'Exit'], 'ExitProcess'],
  ['is over once closed', ['TransactionCompleted', 'Exit', second], 'ExitProcess'],
  ['hears no outcome before the page is done', ['TransactionSuccess'], web],
  ['gives way to the next one', ['TransactionCompleted', 'TransactionSuccess', second], web],
])('a payment %s', (_name, events, value) => {
  const service = createFlowService(transactionMachine);
  // `first` goes ahead of the events of each row, so the rows list only what follows an opened
  // payment.
  [first, ...events].forEach((event) => service.send(event));
  expect(service.getState().value).toEqual(value);
});

test('the next payment keeps nothing of the last one', () => {
  const service = createFlowService(transactionMachine);
  service.send(first);
  service.send(second);
  expect(service.getState().context).toEqual({ transactionId: '2', transactionUrl: '/2' });
});
