export interface Run {
  text: string;
  tag?: 'b' | 'i' | 'u';
}

type Tag = NonNullable<Run['tag']>;

const lineBreak = /<br\s*\/?>/gi;
const marks = /<(\/?)([biu])>|\n/g;

/**
 * Cuts a text into plain, bold, italic and underlined runs. A pair of tags counts within one line of the source;
 * every other tag stays in the text. Takes time in step with the text's length, whatever it holds.
 */
export function readMarkup(source: string): Run[] {
  const tokens = [...source.matchAll(marks)];
  const partners: (number | undefined)[] = [];
  let closing: Partial<Record<Tag, number>> = {};
  for (let at = tokens.length - 1; at >= 0; at--) {
    const [mark, slash, tag] = tokens[at]!;
    if (mark === '\n') closing = {};
    else if (slash) closing[tag as Tag] = at;
    else partners[at] = closing[tag as Tag];
  }

  const runs: Run[] = [];
  const add = (from: number, to: number | undefined, tag?: Tag) => {
    const text = source.slice(from, to).replace(lineBreak, '\n');
    if (text) runs.push({ text, tag });
  };
  let done = 0;
  for (let at = 0; at < tokens.length; at++) {
    const partner = partners[at];
    if (partner === undefined) continue;
    const [opening, closed] = [tokens[at]!, tokens[partner]!];
    add(done, opening.index);
    add(opening.index + opening[0].length, closed.index, opening[2] as Tag);
    done = closed.index + closed[0].length;
    at = partner;
  }
  add(done, undefined);
  return runs;
}
