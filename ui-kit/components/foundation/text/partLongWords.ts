/** Where a syllable begins, at least three letters from either end of its word. Consonants that belong together stay so. */
const syllable =
  /(?<=\p{L}{3})(?<![crsd](?=z)|c(?=h)|d(?=[źż])|[bdfgkpt](?=[rlł])|s(?=t))(?=(?:[crsd]z|ch|d[źż]|[bdfgkpt][rlł]|st|[bcćdfghjklłmnńprsśtwzźż])[aąeęioóuy]\p{L})/giu;

const partWord = (word: string) =>
  /[/@\d]/.test(word) ? word.replace(/[/@]/g, '$&\u200b') : word.replace(syllable, '\u00ad');

/**
 * Large letters may leave a line no room for a whole word, or for one that a blank holds to the next. The line then ends
 * between two syllables, in an address or a number after its sign, and in a long amount before the unit.
 */
export const partLongWords = (text: string, longest: number) =>
  text
    .replace(/[^ \n]+?(?=[.,:;!?)]?(?:[ \n]|$))/g, (word) => (word.length > longest ? partWord(word) : word))
    .replace(/(?<=[\d,]{7})\u00a0/g, ' ');
