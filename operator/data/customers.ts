/*
 * Builds the customers of the demo world, with their accounts, numbers and agreements, by nesting
 * the helpers from builders.ts: numbers go into account(), which writes their past entries, and
 * accounts go into person() or business(). The groups are functions, so each call of demoCustomers
 * makes new objects whose dates count from that moment, and changes made to one set do not reach
 * another. Logins and account codes are written out by hand or derived from an index, so a new
 * customer needs values that no other group uses. The login in automaticLogin must stay equal to
 * that of a customer in people().
 */
import { AccountType } from '../records/account';
import type { Customer } from '../records/customer';
import { account, agreement, business, person, postpaidNumber, prepaidNumber, secret } from './builders';
import { customersInEveryState } from './everyState';

/**
 * AccountType is imported as a value here, because its members are read at run time. The choice
 * decides the history too: account() writes monthly bills where the type equals 'Postpaid' and
 * there are numbers, and otherwise top-ups for each number that has a balance, which is why the
 * MIX account below is given a prepaid number.
 */
const { POSTPAID, PREPAID, MIX } = AccountType;

/** A customer with so many numbers, each billed apart. */
const manyNumbers = (count: number) =>
  person(
    `numery-${count}@example.com`,
    'haslo-numery',
    'Marku',
    Array.from({ length: count }, (_, i) =>
      account(`3${String(i).padStart(7, '0')}`, POSTPAID, [postpaidNumber(String(700_000_000 + i))], {
        billedMonths: 1,
      }),
    ),
    { about: [`${count} numbers`] },
  );

/** Everything on one bill: 300 numbers, and a phone in instalments for each third of them. */
const oneLargeAccount = () =>
  person(
    'jedno-konto@example.com',
    'haslo-konto',
    'Hanno',
    [
      account(
        '20015001',
        POSTPAID,
        Array.from({ length: 300 }, (_, i) => postpaidNumber(String(600_150_000 + i))),
        {
          billedMonths: 1,
          agreements: Array.from({ length: 100 }, (_, i) =>
            agreement(`RAT/2026/${1500 + i}`, 'Telefon Nivo 5', 24, 9),
          ),
        },
      ),
    ],
    { about: ['300 numbers and 100 agreements on one account'] },
  );

/**
 * Numbers are written without the country code, since postpaidNumber() puts 48 before them, but
 * deviceContact is stored as given and needs the full form. One bill is unpaid unless unpaidBills
 * says otherwise: Anna has two, Ewa none. The balance of a prepaid number is what its entries add
 * up to: for 42, three top-ups of 25 less a purchase of 6 leave 69, and calls of 42 - 69 = -27
 * bring it to 42. A balance above 69 would turn the calls into a gain.
 */
const people = (): Customer[] => [
  person(
    'anna@example.com',
    'haslo-anny',
    'Anno',
    [
      account(
        '20001001',
        POSTPAID,
        [postpaidNumber('600100101'), postpaidNumber('600100102', { contract: 'ending' })],
        {
          unpaidBills: 2,
          agreements: [agreement('RAT/2026/0101', 'Telefon Nivo 5', 24, 9)],
        },
      ),
      account('20001002', PREPAID, [prepaidNumber('600100103', 18.4)]),
      account('20001003', MIX, [prepaidNumber('600100104', 42, { reloadAmount: 25 })]),
      account('20001004', POSTPAID, [postpaidNumber('600100105')], { isAuthorized: false }),
    ],
    { about: ['accounts of every kind, instalments, unpaid bills'] },
  ),
  person(
    'piotr@example.com',
    'haslo-piotra',
    'Piotrze',
    [account('20002001', PREPAID, [prepaidNumber('600200101', 5.2)])],
    { about: ['one prepaid number; also whoever signs in automatically'] },
  ),
  person(
    'ewa@example.com',
    'haslo-ewy',
    'Ewo',
    [account('20003001', POSTPAID, [postpaidNumber('600300101')], { invoiceType: 'paper', unpaidBills: 0 })],
    { about: ['one postpaid number, everything paid'] },
  ),
  person(
    'rodzina@example.com',
    'haslo-rodziny',
    'Tomaszu',
    [
      account('20004001', POSTPAID, [postpaidNumber('600400101'), postpaidNumber('600400102')]),
      account('20004002', POSTPAID, [postpaidNumber('600400103')], { ownershipModel: 'managed' }),
      account('20004003', PREPAID, [prepaidNumber('600400104', 12)], { ownershipModel: 'restricted' }),
    ],
    { deviceContact: { msisdn: '48600400101' }, about: ['own, managed and restricted numbers'] },
  ),
];

/** Customers who stop somewhere on the way in. */
const newcomers = (): Customer[] => [
  person(
    'nowe-urzadzenie@example.com',
    'haslo-urzadzenie',
    'Olu',
    [account('20005001', POSTPAID, [postpaidNumber('600500101')])],
    {
      trustsNewDevices: false,
      deviceContact: { msisdn: '48600500101' },
      about: ['a code for each new device'],
    },
  ),
  person(
    'bez-kontaktu@example.com',
    'haslo-kontakt',
    'Janie',
    [account('20006001', POSTPAID, [postpaidNumber('600600101')])],
    { trustsNewDevices: false, deviceContact: undefined, about: ['no contact for codes yet'] },
  ),
  person(
    'nieaktywna@example.com',
    'haslo-nieaktywne',
    'Karolino',
    [account('20006002', POSTPAID, [postpaidNumber('600600201')])],
    { isActive: false, about: ['not activated yet'] },
  ),
  person(
    'regulamin@example.com',
    'haslo-regulamin',
    'Aleksie',
    [account('20006003', POSTPAID, [postpaidNumber('600600301')])],
    { hasAcceptedStatutes: false, about: ['statutes to accept'] },
  ),
  person('bez-numeru@example.com', 'haslo-numer', 'Moniko', [], {
    about: [
      'numbers to add with the PESEL 90010112349: 600 900 101 with a code, 600 900 110 without',
      'a card to register: number 600 900 106, card 8848600900106',
    ],
  }),
  person(
    'telewizja@example.com',
    'haslo-telewizja',
    'Zofio',
    [account('20007001', POSTPAID, [postpaidNumber('600700101')])],
    {
      company: 'SV',
      hasAcceptedStatutes: false,
      hasAcceptedConsents: false,
      about: ['a pay-TV account, consents to give'],
    },
  ),
];

/**
 * business() makes the login from the first argument with 48 before it, so that number is repeated
 * in the account to make it one of the customer's own; the last business has no account and so
 * only the login. The list of secrets replaces the single password that person() sets. The third
 * argument of secret() is a demand tied to that one secret, so the same customer may get in
 * plainly with one and be asked for more with another.
 */
const businesses = (): Customer[] => [
  business(
    '600800101',
    [
      secret('password', 'Firma2026'),
      secret('zk5', '12345'),
      secret('zk4', '4321', 'otp_verification_needed'),
      secret('puk', '1234', 'password_change_required'),
    ],
    [account('20008001', POSTPAID, [postpaidNumber('600800101'), postpaidNumber('600800102')])],
    {
      about: [
        'a business; also with 12345 (ZK5), 4321 (ZK4, a code follows) or 1234 (PUK, a new password follows)',
      ],
    },
  ),
  business(
    '600800201',
    [secret('zk5', '12345', 'zk5_expired'), secret('puk', '1234', 'password_set_required')],
    [account('20008002', POSTPAID, [postpaidNumber('600800201')])],
    { about: ['a business whose customer code has expired'] },
  ),
  business(
    '600800301',
    [secret('zk5', '12345', 'zk5_blocked')],
    [account('20008003', POSTPAID, [postpaidNumber('600800301')])],
    { about: ['a business whose customer code is blocked'] },
  ),
  business(
    '600800401',
    [secret('password', 'Firma2026')],
    [account('20008004', POSTPAID, [postpaidNumber('600800401')])],
    { about: ['a business without a customer code'] },
  ),
  business('600800501', [secret('password', 'Firma2026')], [], { about: ['a business without a number'] }),
];

/** The customers that every world starts with. */
export const demoCustomers = () => [
  ...people(),
  ...customersInEveryState(),
  ...newcomers(),
  ...businesses(),
  oneLargeAccount(),
  ...[10, 100, 1000].map(manyNumbers),
];

/** Who is signed in over the operator's mobile network. */
export const automaticLogin = 'piotr@example.com';
