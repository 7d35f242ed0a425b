/*
 * Takes links through reading to their destination, then checks web links and the choice of a
 * number separately.
 */
import { AccountType } from '@/core/api';

import { destinationOf, findCandidates, findNumber, isWebLink, readAppLink } from './appLink';

const read = (link: string) => {
  const appLink = readAppLink(link);
  return appLink && destinationOf(appLink);
};

// top_up keeps its own account types whatever the filter says, and its number gains the prefix 48.
// For products a repeated key keeps its last value, so id is 2, "a%20b" stays encoded, and the
// filter leaves the data to become "Prepaid".
test.each([
  ['app://home', { target: ['AuthenticatedHomeView', { screen: 'MainFlow' }] }],
  [
    'app://top_up?msisdn=600100200&msisdnFilter=postpaid',
    {
      target: ['MsisdnDetailsView', { initialTab: 'Payments' }],
      number: { msisdn: '48600100200', types: ['Prepaid', 'Mix'] },
    },
  ],
  [
    'app://products?id=1&id=2&name=a%20b&empty=&msisdnFilter=PREPAID',
    {
      target: ['DeeplinkProductsView', { data: { id: '2', name: 'a%20b', empty: '' } }],
      number: { msisdn: undefined, types: ['Prepaid'] },
    },
  ],
  [
    'app://lead',
    { target: ['LeadFormView', { leadId: undefined, formType: '' }], number: expect.anything() as object },
  ],
])('%s leads to its screen', (link, destination) => expect(read(link)).toEqual(destination));

// Names must match exactly, capitals included. The last link begins well but exceeds 4,000
// characters, so it is refused before its parameters are searched.
test.each([
  'app://',
  'app://constructor',
  'app://HOME',
  'home',
  'tel:112',
  '',
  `app://home?${'&'.repeat(1e6)}`,
])('a link that nobody knows leads nowhere: %.20s', (link) => expect(read(link)).toBeUndefined());

test.each([
  ['https://zorvo.example/a', true],
  ['HTTP://zorvo.example', true],
  ['httpx://zorvo.example', false],
  ['javascript:alert(1)//http://', false],
  [`https://zorvo.example/${'a'.repeat(1e6)}`, false],
])('%.30s is a web link: %s', (link, is) => expect(isWebLink(link)).toBe(is));

const account = (type: AccountType, ...msisdns: string[]) => ({
  type,
  subscriptions: msisdns.map((msisdn) => ({ msisdn })),
});
const accounts = [account(AccountType.POSTPAID, '48601', '48602'), account(AccountType.PREPAID, '48603')];

// All three numbers fit "48999", so none is picked. With "Prepaid" only 48603 is left, and a
// single candidate wins even over the number that the link names.
test.each([
  ['the number of the link', { msisdn: '48602' }, '48602'],
  ['another kind of account', { msisdn: '48602', types: ['Prepaid'] }, '48603'],
  ["somebody else's number", { msisdn: '48999' }, undefined],
  ['a kind that nobody has', { types: ['Mix'] }, undefined],
])('%s', (_case, number: { msisdn?: string; types?: string[] }, found) =>
  expect(findNumber(findCandidates(accounts, number), number.msisdn)).toEqual(found),
);
