import type { Sharing } from '../records/customer';
import { fromNow } from './dates';

/** Numbers whose owners let somebody else look after them. */
export const demoSharings = (): Sharing[] => [
  {
    donor: '48600400103',
    recipient: '48600400101',
    status: 'active',
    privilege: 'management',
    period: 'unlimited',
  },
  {
    donor: '48600400104',
    recipient: '48600400101',
    status: 'active',
    privilege: 'read',
    period: '30d',
    endDate: fromNow(20),
  },
  {
    donor: '48600300101',
    recipient: '48600100101',
    status: 'pending',
    privilege: 'read',
    period: 'unlimited',
  },
];
