/** Two digits and then groups of four. */
export const formatBankAccountNumber = (number: string) =>
  number
    .replace(/\s/g, '')
    .replace(/^(..)(.*)/, (_all, first: string, rest: string) =>
      [first, ...(rest.match(/.{1,4}/g) ?? [])].join(' '),
    );
