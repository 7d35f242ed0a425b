/*
 * Checks where partLongWords allows a line to break when letters are large. The rows cover
 * syllables, addresses and reference numbers, phone numbers and long amounts, each in short labels
 * and partly in longer sentences, because the limits depend on the length of the whole text.
 */
import { partLongWords } from './partLongWords';

// Texts of up to 40 characters part words of more than 6, longer ones words of more than 9. So
// 'Logowanie', with 9 letters, is split in the label 'Logowanie kodem PIN' but left whole in the
// sentence after it. The same holds for amounts: '155,00' has 6 characters, enough to free its
// unit in a label but not in a sentence, where '30451,00' with 8 still is.
test.each([
  ['Bezpieczeństwo i zgody', 'Bez-pie-czeństwo i zgody'],
  ['Udostępnianie', 'Udo-stęp-nia-nie'],
  ['Przepraszamy, sprawdzimy', 'Prze-pra-szamy, spraw-dzimy'],
  ['Logowanie kodem PIN', 'Logo-wa-nie kodem PIN'],
  [
    'Loguj się szybciej. Logowanie kodem zastąpi hasło.',
    'Loguj się szybciej. Logowanie kodem zastąpi hasło.',
  ],
  ['RAT/2026/0101', 'RAT/|2026/|0101'],
  ['dokumentacja@example.com', 'dokumentacja@|example.com'],
  ['zgody o_promocji, o_cenach', 'zgody o_pro-mocji, o_cenach'],
  [
    'Numer 600_100_103 dostanie je za chwilę, a Ty kod.',
    'Numer 600_100 103 dostanie je za chwilę, a Ty kod.',
  ],
  ['-155,00_zł', '-155,00 zł'],
  ['Z 30451,00_MB zostało Ci jeszcze 155,00_MB.', 'Z 30451,00 MB zostało Ci jeszcze 155,00_MB.'],
])('%s', (text, parted) => {
  // Invisible characters are written as visible marks: '_' is a no-break space, '-' a soft hyphen
  // and '|' a zero-width space. The minus in '-155,00' is a real one, as a word with digits gets
  // no soft hyphens.
  const marked = partLongWords(text.replaceAll('_', '\u00a0'));
  expect(marked.replaceAll('\u00ad', '-').replaceAll('\u200b', '|').replaceAll('\u00a0', '_')).toBe(parted);
});
