import { account, customer, postpaidNumber, prepaidNumber } from './builders';
import { AccountType, type Customer } from './types';

const { POSTPAID, PREPAID, MIX } = AccountType;

/** The customers that every world starts with. */
export const demoCustomers = (): Customer[] => [
  customer('anna@example.com', 'haslo-anny', 'Anno', [
    account('1.20001', POSTPAID, [postpaidNumber('600100101'), postpaidNumber('600100102')], {
      agreements: [{ id: 'RAT/2026/01' }],
    }),
    account('1.20002', PREPAID, [prepaidNumber('600100103', 18.4, 25)]),
    account('1.20003', MIX, [prepaidNumber('600100104', 42)]),
    account('1.20004', POSTPAID, [postpaidNumber('600100105')], { isAuthorized: false }),
  ]),
  customer('600200200', 'firma1234', 'Firmo', [account('2.30001', POSTPAID, [postpaidNumber('600200200')])], {
    kind: 'business',
    accessLevel: 'full',
  }),
];
