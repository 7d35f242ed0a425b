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

export function formatPositiveNumber(value: AmountInput) {
  const number = read(value);
  return number === undefined ? undefined : Math.abs(number);
}
