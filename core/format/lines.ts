import { getFontScale } from '@/platform/accessibility';

import { partLongWords } from './partLongWords';

/** So that no line ends in a single letter, parts an amount from its unit or, in large letters, a word anywhere. */
export function inGoodLines(text: string) {
  const bound = text.replace(/ (?:(?<=(?:^|[\s(])[aiouwz] )|(?<=\d )(?=zł|gr\b|[KMG]B|min|szt))/gi, '\u00a0');
  return getFontScale() > 1 ? partLongWords(bound) : bound;
}
