/** Where a syllable begins, at least three letters from either end of its word. Consonants that belong together stay so. */
const syllable =
  /(?<=\p{L}{3})(?<![crsd](?=z)|c(?=h)|d(?=[źż])|[bdfgkpt](?=[rlł])|s(?=t))(?=(?:[crsd]z|ch|d[źż]|[bdfgkpt][rlł]|st|[bcćdfghjklłmnńprsśtwzźż])[aąeęioóuy]\p{L})/giu;

const partWord = (word: string) =>
  /[/@\d]/.test(word) ? word.replace(/[/@]/g, '$&\u200b') : word.replace(syllable, '\u00ad');

/** A title or a name may stand in a narrow place; a longer text has the width of the screen. */
const isLabel = (text: string) => text.length <= 40;

/**
 * Large letters may leave a line no room for a whole word, or for one that a blank holds to the next. The line then ends
 * between two syllables, in an address or a number after its sign, in a phone number before its last digits, and in a long
 * amount before the unit.
 */
export function partLongWords(text: string) {
  const longest = isLabel(text) ? 6 : 9;
  const longNumber = isLabel(text)
    ? /(?<=\d{3}\u00a0\d{3}|[\d,]{6})\u00a0/g
    : /(?<=\d{3}\u00a0\d{3}|[\d,]{7})\u00a0/g;
  return text
    .replace(/[^ \n]+?(?=[.,:;!?)]?(?:[ \n]|$))/g, (word) => (word.length > longest ? partWord(word) : word))
    .replace(longNumber, ' ');
}
