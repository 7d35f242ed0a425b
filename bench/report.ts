export interface Line {
  what: string;
  value: number;
  /** The same of something known, taken in the same run. */
  reference?: number;
  unit?: string;
  /** What is to hold, for the value or for the ratio. */
  aim?: { of: 'value' | 'ratio'; below: number };
}

const WIDTHS = [72, 8, 9, 5, 8];
const row = (cells: string[]) =>
  console.log(
    cells.map((cell, i) => (i === 0 ? cell.padEnd(WIDTHS[0]!) : cell.padStart(WIDTHS[i] ?? 0))).join('  '),
  );

export const printHeading = () =>
  row(['measure (reference)', 'value', 'reference', 'ratio', 'aim', 'result']);

const round = (value: number) => (value < 10 ? value.toFixed(1).replace(/\.0$/, '') : value.toFixed(0));

export function print({ what, value, reference, unit = 'ms', aim }: Line) {
  const ratio = reference ? value / reference : undefined;
  const measured = aim?.of === 'ratio' ? ratio : value;
  row([
    what,
    `${round(value)} ${unit}`,
    reference === undefined ? '–' : `${round(reference)} ${unit}`,
    ratio === undefined ? '–' : ratio.toFixed(2),
    aim ? `≤ ${aim.below} ${aim.of === 'ratio' ? '×' : unit}` : '–',
    aim && measured !== undefined ? (measured <= aim.below ? 'holds' : 'falls short') : '–',
  ]);
}
