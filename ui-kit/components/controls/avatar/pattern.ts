const OFFSET_BASIS = 2166136261;
const PRIME = 16777619;
const CELLS = 25;
export const CHOICES = [0, 1, 2, 3, 4];

/** FNV-1a with a start of its own for each choice. */
export function generateHashValue(text: string, choice: number) {
  let hash = OFFSET_BASIS + 12345 * choice;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), PRIME);
  return hash >>> 0;
}

/** The cells that are set, column by column: the fourth and fifth column repeat the second and first. */
export const generatePattern = (hash: number) =>
  Array.from({ length: CELLS }, (_, cell) => cell).filter((cell) => hash % (16 - (cell % 15)) < 4);

export const generatePatterns = (text: string) =>
  CHOICES.map((choice) => generatePattern(generateHashValue(text, choice)));

export function placeCell(cell: number) {
  const column = Math.floor(cell / 5);
  return { row: cell % 5, column: cell < 15 ? column : 7 - column };
}
