export type AmountInput = number | string | null | undefined;

/** Undefined for what is not a number: a decimal comma is not read. */
function read(value: AmountInput) {
  if (value === undefined) return undefined;
  const number = Number(value ?? 0);
  return Number.isFinite(number) ? number : undefined;
}

export function formatDecimalNumber(value: AmountInput, decimals = 2) {
  const text = read(value)?.toFixed(decimals) ?? '';
  // Less than half a grosz below zero is nothing, not "-0,00".
  return text.replace(/^-(?=[0.]+$)/, '').replace('.', ',');
}

const inZloty = (text: string) => text && `${text} zł`;

export const formatCurrency = (value: AmountInput) => inZloty(formatDecimalNumber(value));
export const formatCurrencyInteger = (value: AmountInput) => inZloty(formatDecimalNumber(value, 0));

/** For amounts that are mostly whole złoty: any grosz is told all the same. */
export const formatShortCurrency = (value: AmountInput) =>
  Number.isInteger(Number(value)) ? formatCurrencyInteger(value) : formatCurrency(value);

export function formatPositiveNumber(value: AmountInput) {
  const number = read(value);
  return number === undefined ? undefined : Math.abs(number);
}

const decimal = /^[+-]?(\d+\.?\d*|\.\d+)$/;

/**
 * Reads an amount as it is typed, with a comma or a point, and with blanks between the digits. An empty field is 0,
 * anything else not a number.
 */
export function convertStringToNumber(text?: string | null) {
  const amount = (text ?? '').replace(/\s/g, '').replace(',', '.');
  return amount === '' || decimal.test(amount) ? Number(amount) : NaN;
}
