import type { QueryKey } from '@tanstack/react-query';

/** What answers hang on. The key of each begins with its topic. */
export const topics = {
  /** The numbers, accounts and agreements that the customer may act on. */
  accounts: ['accounts'],
  /** What is owed, left, paid or topped up, and with which card. */
  money: ['money'],
  /** What a number has ordered, what is left of it, and what it may order. */
  products: ['products'],
  consents: ['consents'],
  /** Where letters, e-mails and invoices go. */
  contacts: ['contacts'],
  /** What consents and electronic invoices can earn. */
  discounts: ['discounts'],
  /** The numbers that customers let each other look after. */
  sharing: ['sharing'],
} as const;

export type Topic = keyof typeof topics;

/**
 * What is out of date once something of a topic has changed, whoever tells of it: the press that sends the change, the end
 * of a pending state, a push message, or a page of the web that was closed.
 */
export const touchedBy: Record<Topic, readonly QueryKey[]> = {
  accounts: Object.values(topics),
  money: [topics.money],
  products: [topics.products, topics.money],
  consents: [topics.consents, topics.discounts],
  contacts: [topics.contacts, topics.discounts],
  discounts: [topics.discounts],
  sharing: [topics.sharing, topics.accounts],
};
