/*
 * Checks which blanks inGoodLines turns into no-break spaces. The expected texts contain no soft
 * hyphens, so they hold for a font scale of at most 1, where partLongWords is not called.
 */
import { inGoodLines } from './lines';

// Makes sure the real module is tested even where a mock is set up for it. Jest's Babel transform
// lifts this call above the import.
jest.unmock('./lines');

// An underscore stands for the no-break space, which could not be told from a blank. Single
// letters in a row are each bound ('i_w_domu'), and a number is bound to a known unit, so '12
// numerów' stays loose.
test.each([
  ['Zapoznaj się z dokumentami i zgodami', 'Zapoznaj się z_dokumentami i_zgodami'],
  ['I o tym, i w domu (a tam)', 'I_o_tym, i_w_domu (a_tam)'],
  ['Pozostało 70,00 zł z 5 GB', 'Pozostało 70,00_zł z_5_GB'],
  ['12 numerów w 3 miesiące', '12 numerów w_3 miesiące'],
])('%s', (text, bound) => expect(inGoodLines(text).replaceAll('\u00a0', '_')).toBe(bound));
