import { screen } from '@testing-library/react-native';

/** The last day of a month: what is a day off then stands in another one. */
export const now = new Date(2026, 2, 31, 12);
export const at = (month: number, day: number, hour = 12) =>
  new Date(2026, month - 1, day, hour).toISOString();

export const msisdn = '48600100103';
export const context = { msisdn, billAccountCode: '1' };
export const path = `/api/v1/subscription/${msisdn}`;
export const client = (type: string, rest: object = {}) => ({
  accounts: [{ billAccountCode: '1', type, subscriptions: [{ msisdn }], isAuthorized: true }],
  ...rest,
});

export const texts = (pattern: RegExp) =>
  screen.getAllByText(pattern).map(({ props }) => props.children as string);
