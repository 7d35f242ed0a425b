/*
 * Checks who may see a message and how a list is divided into days.
 */
import type { InboxNotification } from '@/core/store';

import { groupByDay, isVisibleTo } from './visibleInbox';

const message = (fields: Partial<InboxNotification>): InboxNotification => ({
  messageId: 'm',
  isNew: true,
  payload: {},
  ...fields,
});

// The customer is anna with account 1. Codes, where present, decide alone: "9,1" shows her jan's
// message, and "9" hides her own. "9, 1" gives " 1", which is not "1".
test.each([
  ['sent to this customer', { user: 'anna' }, true],
  ['sent to another', { user: 'jan' }, false],
  ['about one of the accounts', { user: 'jan', data: { billAccountCodes: '9,1' } }, true],
  ['about accounts of others', { user: 'anna', data: { billAccountCodes: '9' } }, false],
  ['with a blank before the code', { data: { billAccountCodes: '9, 1' } }, false],
  ['about no account', { user: 'anna', data: { billAccountCodes: '' } }, false],
])('a message %s', (_case, fields, isVisible) =>
  expect(isVisibleTo('anna', ['1'])(message(fields))).toBe(isVisible),
);

test('the days follow the newest message, whether its time is in seconds or milliseconds', () => {
  // Noon leaves room for a clock change when a day is subtracted.
  const noon = new Date(2026, 0, 5, 12).getTime();
  const newest = message({ received: noon / 1000 });
  const older = message({ sentTime: noon - 86_400_000 });
  const sameDay = message({ sentTime: noon });
  const timeless = message({});
  // Beyond the range of a Date, so it shares the group of the message without a time.
  const broken = message({ sentTime: 1e300 });
  expect(groupByDay([newest, older, sameDay, timeless, broken])).toEqual([
    '2026-01-05',
    newest,
    sameDay,
    '2026-01-04',
    older,
    '',
    timeless,
    broken,
  ]);
});
