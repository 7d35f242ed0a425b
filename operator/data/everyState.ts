/*
 * Builds three customers whose accounts and numbers are set up for rare cases: Marta for postpaid
 * bills and agreements, Kamil for prepaid numbers and products, Olga for eSIMs. Each is a
 * function, so dates count from the call and no object is shared between two sets. What is passed
 * as the last argument of a builder is spread over its defaults and replaces whole fields, not
 * parts of them, while extra entries are added to the usual ones and sorted with them by day.
 */
import { AccountType } from '../records/account';
import type { Customer } from '../records/customer';
import type { Entry } from '../records/money';
import { account, agreement, person, postpaidNumber, prepaidNumber } from './builders';
import { fromNow } from './dates';
import { productsInEveryState } from './everyProduct';
import { billedInstalments } from './pastEntries';
import { restrictedPersonalId, usualPersonalId } from './personalIds';

const { POSTPAID, PREPAID } = AccountType;

/**
 * Packages set on a number replace the whole plan in planPackages(), so such a number has data
 * only, with 0.4 of 30 GB left, and neither calls nor messages. A function gives each number an
 * array of its own.
 */
const almostUsedUp = () => [
  {
    connectionType: 'data',
    name: 'Internet',
    closestExpiryDate: fromNow(12),
    usages: [{ description: 'Internet w kraju', unlimited: false, remaining: 0.4, total: 30, unit: 'GB' }],
  },
];

/**
 * The notes in about name the numbers and agreements set up here, so a change to one has to be
 * made in the other.
 */
function marta(): Customer {
  // Kept in a variable because the account lists it and its bills charge for it under the same id.
  // Three of twelve parts are paid, so billedInstalments() over 3 months charges parts 4, 3 and 2
  // and leaves part 4 unpaid. With three parts paid it can go back 4 months at most; a fifth would
  // look before the first part and throw.
  const tablet = agreement('RAT/2026/1101', 'Tablet Nivo 11', 12, 3);
  // Takes a positive amount and stores it as a charge, so 12.3 becomes -12.3. Yesterday lies after
  // the start of the period, which is four days ago. The number is fixed and has to be the one on
  // the account that these entries go to.
  const spent = (kind: Entry['kind'], amount: number, description: string): Entry => ({
    day: fromNow(-1),
    amount: -amount,
    kind,
    description,
    msisdn: '48600110103',
  });
  // On the first account each bill is paid in full, so the further payment of 50 is what remains
  // as an overpayment. Accounts without numbers get neither bills nor top-ups, and their owner has
  // no phone by default, which is why the last one spells its owner out.
  return person(
    'marta@example.com',
    'haslo-marty',
    'Marto',
    [
      account(
        '20011001',
        POSTPAID,
        [
          postpaidNumber('600110101', { contract: 'permanent', packages: almostUsedUp() }),
          postpaidNumber('600110102', { packages: almostUsedUp() }),
        ],
        {
          unpaidBills: 0,
          entries: [{ day: fromNow(-2), amount: 50, kind: 'payment', description: 'Wpłata' }],
        },
      ),
      account('20011002', POSTPAID, [postpaidNumber('600110103')], {
        billType: 'detailed',
        agreements: [tablet],
        entries: [
          ...billedInstalments(tablet, 3),
          { day: fromNow(-2), amount: 10, kind: 'correction', description: 'Korekta faktury' },
          spent('premiumRate', 12.3, 'Numery specjalne'),
          spent('appStore', 19.99, 'Zakupy w sklepie z aplikacjami'),
        ],
      }),
      account('20011003', POSTPAID, [], {
        agreements: [agreement('RAT/2026/1102', 'Zegarek Nivo 2', 10, 6)],
      }),
      account('20011004', POSTPAID, [], {
        isAuthorized: false,
        owner: { personalId: usualPersonalId, phone: '48600110101', email: 'marta@example.com' },
        agreements: [agreement('RAT/2026/1103', 'Telefon Nivo 4', 24, 20)],
      }),
    ],
    {
      seesAllBanners: true,
      hasOldPayments: true,
      about: [
        'several ways to pay, banners of every kind, a product recommended for two numbers',
        '600 110 101: an overpayment, a contract without end',
        '600 110 103: a bill with instalments, a correction and related documents; limits in use',
        'RAT/2026/1102: instalments alone; RAT/2026/1103: an agreement to authorise (PESEL 90010112349)',
      ],
    },
  );
}

/**
 * The entries below need no order, as account() sorts them by day together with the top-ups it
 * makes from the balance.
 */
function kamil(): Customer {
  // The expiry date given here overrides the usual 45 days. Fractions of a day work, and the extra
  // half keeps one whole day left for the first twelve hours.
  const first = prepaidNumber('600120101', 12, {
    expiryDate: fromNow(1.5),
    card: { cardNumberMask: '1881', paymentHash: 'card-of-600120101', operatorId: 'BlueMedia' },
  });
  // Must come before account(), which copies the fields of each number into a new object. Set
  // later, the products would be missing from the account's copy, and productsOf() would fill in
  // the plain catalogue.
  first.products = productsInEveryState(first);
  // Taken from the built number, so that the entries carry it with the 48 in front, as the top-ups
  // do.
  const { msisdn } = first;
  return person(
    'kamil@example.com',
    'haslo-kamila',
    'Kamilu',
    [
      account('20012001', PREPAID, [first], {
        email: 'kamil@example.com',
        entries: [
          { day: fromNow(-20), amount: -5, kind: 'inactivity', description: 'Brak aktywności', msisdn },
          {
            day: fromNow(-15),
            amount: 10,
            kind: 'topUp',
            description: 'Doładowanie w promocji',
            msisdn,
            hasBonus: true,
          },
          { day: fromNow(-18), amount: -29.99, kind: 'cardCharge', description: 'Seriale', msisdn },
        ],
      }),
      account('20012002', PREPAID, [prepaidNumber('600120102', 3, { expiryDate: fromNow(-10) })]),
      account('20012003', PREPAID, [
        prepaidNumber('600120103', 0, { expiryDate: fromNow(4.5), hasNoTariffs: true, hidesUsage: true }),
      ]),
    ],
    {
      about: [
        '600 120 101: products in every state, a card, an inactivity fee, a bonus; valid for one day more',
        '600 120 102: expired',
        '600 120 103: no other plans, no credit for an eSIM, no list of what was used',
      ],
    },
  );
}

/**
 * The owner given for the first account replaces the default one entirely, so the phone is
 * repeated beside the restricted PESEL. The second keeps the usual owner, and its case hangs on a
 * flag of the number.
 */
const olga = () =>
  person(
    'olga@example.com',
    'haslo-olgi',
    'Olgo',
    [
      account('20013001', POSTPAID, [postpaidNumber('600130101')], {
        owner: { personalId: restrictedPersonalId, phone: '48600130101' },
      }),
      account('20013002', POSTPAID, [postpaidNumber('600130102', { hasNoProfile: true })]),
    ],
    {
      about: [
        '600 130 101: no eSIM, as the owner’s PESEL is restricted',
        '600 130 102: an eSIM whose profile fails',
      ],
    },
  );

/** Customers who between them show what the others do not. */
export const customersInEveryState = () => [marta(), kamil(), olga()];
