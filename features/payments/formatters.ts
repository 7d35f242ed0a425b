const decimal = /^[+-]?(\d+\.?\d*|\.\d+)$/;

/** Reads an amount as it is typed, with a comma or a point. An empty field is 0, anything else not a number. */
export function convertStringToNumber(text?: string | null) {
  const amount = (text ?? '').trim().replace(',', '.');
  return amount === '' || decimal.test(amount) ? Number(amount) : NaN;
}

/** Two digits and then groups of four. */
export const formatBankAccountNumber = (number: string) =>
  number
    .replace(/\s/g, '')
    .replace(/^(..)(.*)/, (_all, first: string, rest: string) =>
      [first, ...(rest.match(/.{1,4}/g) ?? [])].join(' '),
    );
