interface Line {
  what: string;
  value: number;
  /** The same of something known, taken in the same run. */
  reference: number;
  unit?: string;
  /** How many times the reference it may be. */
  aim?: number;
}

const WIDTHS = [72, 8, 9, 5, 6];
const row = (cells: string[]) =>
  console.log(
    cells.map((cell, i) => (i === 0 ? cell.padEnd(WIDTHS[0]!) : cell.padStart(WIDTHS[i] ?? 0))).join('  '),
  );

export const printHeading = () =>
  row(['measure (reference)', 'value', 'reference', 'ratio', 'aim', 'result']);

const round = (value: number) => (value < 10 ? value.toFixed(1).replace(/\.0$/, '') : value.toFixed(0));

export function print({ what, value, reference, unit = 'ms', aim }: Line) {
  const ratio = value / reference;
  row([
    what,
    `${round(value)} ${unit}`,
    `${round(reference)} ${unit}`,
    ratio.toFixed(2),
    aim === undefined ? '–' : `≤ ${aim}`,
    aim === undefined ? '–' : ratio <= aim ? 'holds' : 'falls short',
  ]);
}
