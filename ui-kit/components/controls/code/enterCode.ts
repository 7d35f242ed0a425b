export interface CodeChange {
  slots: string[];
  /** The box that is next, when the focus moves. */
  focus?: number;
  /** Whether the code is handed over, if it is full. */
  submits: boolean;
}

const put = (slots: string[], index: number, characters: string[]) =>
  slots.map((slot, i) => characters[i - index] ?? slot);

/** What was typed or pasted beside the old character of a filled box takes its place. A whole code stands for itself. */
function entryOf(text: string, slots: string[], index: number) {
  const characters = [...text];
  const old = slots[index];
  if (!old || characters.length < 2 || characters.length === slots.length) return characters;
  if (characters[0] === old) return characters.slice(1);
  return characters.at(-1) === old ? characters.slice(0, -1) : characters;
}

/**
 * What a changed text in one box does to the whole code. Only the last box hands it over: whoever types over several
 * digits would otherwise send a wrong code with each of them.
 */
export function enterCode(slots: string[], index: number, text: string): CodeChange {
  if (!text) {
    const goesBack = index > 0 && slots[index + 1] === '';
    return { slots: put(slots, index, ['']), focus: goesBack ? index - 1 : undefined, submits: false };
  }
  const entered = entryOf(text, slots, index);
  if (entered.length >= slots.length) return { slots: put(slots, 0, entered), submits: true };

  const next = index + entered.length;
  const isLast = next >= slots.length;
  return { slots: put(slots, index, entered), focus: isLast ? undefined : next, submits: isLast };
}
