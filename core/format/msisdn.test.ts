/*
 * Covers the three shapes of a phone number: grouped for the screen, with the country code for
 * sending, and masked. The difficult case in both tables is a national number that itself begins
 * with 48, such as 483620000, which must not lose those digits as if they were the country code.
 */
import {
  cleanUpMsisdn,
  formatApiMsisdn,
  formatMaskedMsisdn,
  formatMsisdn,
  formatMsisdnWithPrefix,
  maskMsisdn,
} from './msisdn';

// Nine digits without a plus are a whole number, so '48 362 00 00' keeps its 48. With a plus, or
// with eleven digits, one leading 48 goes and the second stays. Asterisks count as digits in the
// masked form: '48****000' has nine characters and is kept whole, '48******200' has eleven and
// loses its prefix.
test.each([
  [formatMsisdn, '+48 600 100 200', '600 100 200'],
  [formatMsisdn, '48600100200', '600 100 200'],
  [formatMsisdn, '48 362 00 00', '483 620 000'],
  [formatMsisdn, '+48 48 362 00 00', '483 620 000'],
  [formatMsisdn, '48483620000', '483 620 000'],
  [formatMsisdn, undefined, ''],
  [formatMaskedMsisdn, '48******200', '*** *** 200'],
  [formatMaskedMsisdn, '48****000', '48* *** 000'],
  [cleanUpMsisdn, '+48600-100-200', '600100200'],
])('%p shows %p as "%s"', (format, number, text) => expect(format(number)).toBe(text));

// The two functions part ways on empty input: formatMsisdnWithPrefix returns '', formatApiMsisdn a
// bare '48'. The former removes whitespace and a leading plus, the latter every character that is
// not a digit, hence the hyphens in its first row.
test.each([
  [formatMsisdnWithPrefix, '600 100 200', '48600100200'],
  [formatMsisdnWithPrefix, '+48 600 100 200', '48600100200'],
  [formatMsisdnWithPrefix, '48 600100200', '48600100200'],
  [formatMsisdnWithPrefix, '483620000', '48483620000'],
  [formatMsisdnWithPrefix, '', ''],
  [formatApiMsisdn, '+48 600-100-200', '48600100200'],
  [formatApiMsisdn, '600 100 200', '48600100200'],
  [formatApiMsisdn, '483620000', '48483620000'],
  [formatApiMsisdn, '48483620000', '48483620000'],
  [formatApiMsisdn, '', '48'],
])('%p sends %p as "%s"', (format, number, text) => expect(format(number)).toBe(text));

test('a masked number keeps its last three digits', () => {
  // The blank at the end belongs to the result, since one is put after every group of three, the
  // last included.
  expect(maskMsisdn('+48 ', '600100200')).toBe('+48 *** *** 200 ');
  // A blank number comes back as it is, without the prefix.
  expect(maskMsisdn('+48 ', ' ')).toBe(' ');
});
