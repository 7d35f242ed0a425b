import { account, agreement, business, person, postpaidNumber, prepaidNumber, secret } from './builders';
import { AccountType, type Customer } from './types';

const { POSTPAID, PREPAID, MIX } = AccountType;

/** A customer with so many numbers, each billed apart. */
const manyNumbers = (count: number) =>
  person(
    `numery-${count}@example.com`,
    'haslo-numery',
    'Marku',
    Array.from({ length: count }, (_, i) =>
      account(`3${String(i).padStart(7, '0')}`, POSTPAID, [postpaidNumber(String(700_000_000 + i))]),
    ),
  );

/** The customers that every world starts with. The operator prints their logins when it starts. */
export const demoCustomers = (): Customer[] => [
  person('anna@example.com', 'haslo-anny', 'Anno', [
    account('20001001', POSTPAID, [postpaidNumber('600100101'), postpaidNumber('600100102')], {
      unpaidBills: 2,
      agreements: [agreement('RAT/2026/0101', 'Telefon Nivo 5', 24, 9)],
    }),
    account('20001002', PREPAID, [prepaidNumber('600100103', 18.4)]),
    account('20001003', MIX, [prepaidNumber('600100104', 42, { reloadAmount: 25 })]),
    account('20001004', POSTPAID, [postpaidNumber('600100105')], { isAuthorized: false }),
  ]),
  person('piotr@example.com', 'haslo-piotra', 'Piotrze', [
    account('20002001', PREPAID, [prepaidNumber('600200101', 5.2)]),
  ]),
  person('ewa@example.com', 'haslo-ewy', 'Ewo', [
    account('20003001', POSTPAID, [postpaidNumber('600300101')], { invoiceType: 'paper', unpaidBills: 0 }),
  ]),
  person('rodzina@example.com', 'haslo-rodziny', 'Tomaszu', [
    account('20004001', POSTPAID, [postpaidNumber('600400101'), postpaidNumber('600400102')]),
    account('20004002', POSTPAID, [postpaidNumber('600400103')], { ownershipModel: 'managed' }),
    account('20004003', PREPAID, [prepaidNumber('600400104', 12)], { ownershipModel: 'restricted' }),
  ]),
  person(
    'nowe-urzadzenie@example.com',
    'haslo-urzadzenie',
    'Olu',
    [account('20005001', POSTPAID, [postpaidNumber('600500101')])],
    { trustsNewDevices: false, deviceContact: { msisdn: '48600500101' } },
  ),
  person(
    'bez-kontaktu@example.com',
    'haslo-kontakt',
    'Janie',
    [account('20006001', POSTPAID, [postpaidNumber('600600101')])],
    { deviceContact: undefined },
  ),
  person('nieaktywna@example.com', 'haslo-nieaktywne', 'Karolino', [], { isActive: false }),
  person('pierwszy-raz@example.com', 'haslo-pierwsze', 'Aleksie', [], {
    hasAcceptedStatutes: false,
    deviceContact: undefined,
  }),
  person(
    'telewizja@example.com',
    'haslo-telewizja',
    'Zofio',
    [account('20007001', POSTPAID, [postpaidNumber('600700101')])],
    { company: 'SV', hasAcceptedStatutes: false, hasAcceptedConsents: false },
  ),
  business(
    '600800101',
    [
      secret('password', 'Firma2026'),
      secret('zk5', '12345'),
      secret('zk4', '4321', 'otp_verification_needed'),
      secret('puk', '1234', 'password_change_required'),
    ],
    [account('20008001', POSTPAID, [postpaidNumber('600800101'), postpaidNumber('600800102')])],
  ),
  business(
    '600800201',
    [secret('zk5', '12345', 'zk5_expired'), secret('puk', '1234', 'password_set_required')],
    [account('20008002', POSTPAID, [postpaidNumber('600800201')])],
  ),
  business(
    '600800301',
    [secret('zk5', '12345', 'zk5_blocked')],
    [account('20008003', POSTPAID, [postpaidNumber('600800301')])],
  ),
  ...[10, 100, 1000].map(manyNumbers),
];

/** Who is signed in over the operator's mobile network. */
export const automaticLogin = 'piotr@example.com';
