const MOST_STEPS = 4;
/** The scale is written with one decimal. */
const SMALLEST_STEP = 0.1;

/** Round numbers from 0 to the highest value or just above it. */
export function getTicks(highest: number) {
  const wanted = Math.max(highest / MOST_STEPS, SMALLEST_STEP);
  const magnitude = 10 ** Math.floor(Math.log10(wanted));
  const step = magnitude * ([1, 2, 5].find((round) => round * magnitude >= wanted) ?? 10);
  const steps = Math.max(Math.ceil(highest / step), 1);
  return Array.from({ length: steps + 1 }, (_, position) => position * step);
}
