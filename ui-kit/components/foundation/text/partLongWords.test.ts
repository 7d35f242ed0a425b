/*
 * Checks where long words may be parted, with visible signs in place of the invisible ones: '-'
 * for a soft hyphen, '|' for a zero-width space, '_' for a no-break space.
 */
import { partLongWords } from './partLongWords';

// '30451,00' has eight digits and commas, at least the seven needed to free its unit; '155,00' has
// six and keeps it.
test.each([
  ['Bezpieczeństwo i zgody', 'Bez-pie-czeństwo i zgody'],
  ['Udostępnianie', 'Udo-stęp-nia-nie'],
  ['Przepraszamy, sprawdzimy', 'Prze-pra-szamy, spraw-dzimy'],
  ['RAT/2026/0101', 'RAT/|2026/|0101'],
  ['dokumentacja@example.com', 'dokumentacja@|example.com'],
  ['zgody o_promocji, o_cenach', 'zgody o_pro-mocji, o_cenach'],
  ['30451,00_MB z 155,00_zł', '30451,00 MB z 155,00_zł'],
])('%s', (text, parted) => {
  const marked = partLongWords(text.replaceAll('_', '\u00a0'), 9);
  expect(marked.replaceAll('\u00ad', '-').replaceAll('\u200b', '|').replaceAll('\u00a0', '_')).toBe(parted);
});
