export type AmountInput = number | string | null | undefined;

/** Undefined for what is not a number: a decimal comma is not read. */
function read(value: AmountInput) {
  if (value === undefined) return undefined;
  const number = Number(value ?? 0);
  return Number.isFinite(number) ? number : undefined;
}

function toFixed(number: number, decimals: number) {
  // Engines differ where a number lies exactly between two texts: a step away from zero decides it.
  const halfway = Math.abs(number * 2 ** (decimals + 1)) % 2 === 1;
  const text = (halfway ? number * (1 + Number.EPSILON) : number).toFixed(decimals);
  return text.replace(/^-(?=[0.]+$)/, '').replace('.', ',');
}

export function formatDecimalNumber(value: AmountInput, decimals = 2) {
  const number = read(value);
  return number === undefined ? '' : toFixed(number, decimals);
}

const inZloty = (text: string) => text && `${text} zł`;

export const formatCurrency = (value: AmountInput) => inZloty(formatDecimalNumber(value));
export const formatCurrencyInteger = (value: AmountInput) => inZloty(formatDecimalNumber(value, 0));

export function formatPositiveNumber(value: AmountInput) {
  const number = read(value);
  return number === undefined ? undefined : Math.abs(number);
}
