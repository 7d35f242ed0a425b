import type { Account, Subscription, TopUpOrder } from './account';
import type { Customer, Secret, Sharing } from './customer';

/** An answer that a journey wants in place of the real one. */
export interface Answer {
  method: string;
  path: string;
  status: number;
  body?: unknown;
  /** Milliseconds before it is given. */
  delay: number;
  /** How often it is given; absent: always. */
  times?: number;
}

export interface RecordedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: string;
}

export interface Session {
  customer: Customer;
  accessToken: string;
  refreshToken: string;
  expires: number;
  loginType: string;
  deviceId: string;
  /** Which kind of secret opened it; some things ask for the real password. */
  secret?: Secret['kind'];
}

/** Wrong secrets of one subject. */
export interface Attempts {
  wrong: number;
  lockedUntil: number;
}

export interface SentCode {
  code: string;
  /** The number or mail box that got it. */
  to: string;
  /** What it proves, and whose it is. */
  subject: string;
  sent: string;
  /** What the mail says, when it is a mail with a link back into the app. */
  link?: string;
  used?: boolean;
}

export interface Transaction {
  id: string;
  customer: Customer;
  items: { billAccountCode: string; amount: number }[];
  commission: number;
  /** The customer has left the payment page with a result. */
  isAnswered?: boolean;
  status: 'new' | 'success' | 'error';
}

export interface CardProcess {
  subscription: Subscription;
  operatorId: string;
  isAnswered?: boolean;
  status: 'pending' | 'success' | 'error';
}

/** Who writes to customer care: a number of a customer, or somebody who is not signed in. */
export interface ContactMessage {
  writer: string;
  fromCustomer: boolean;
  text: string;
  isRead: boolean;
}

/** As the push service delivers it to the app. */
export interface PushMessage {
  messageId?: string;
  sentTime?: number;
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
}

/** A number with its billing account. */
export interface Place {
  account: Account;
  subscription: Subscription;
}

/** Something that was asked for and takes its time. */
export interface Order {
  since: number;
  finish: () => void;
  timer?: NodeJS.Timeout;
}

/** Everything that one journey shares with nobody; whoever has no such cookie shares one. */
export interface World {
  customers: Customer[];
  unclaimed: Account[];
  sharings: Sharing[];
  sessions: Session[];
  preauthorizations: Set<string>;
  codes: SentCode[];
  attempts: Map<string, Attempts>;
  transactions: Map<string, Transaction>;
  cardProcesses: Map<string, CardProcess>;
  contactMessages: ContactMessage[];
  /** Who writes, by the token of a contact page's address; a customer's ends with the session. */
  contactTokens: Map<string, { writer: string; session?: Session }>;
  /** What customers have proven about accounts that they want to add, by whose and which it is. */
  proofs: Map<string, 'known' | 'asked_for_new_code' | 'may_set_new_code'>;
  /** How many milliseconds an order takes. */
  pace: number;
  orders: Set<Order>;
  monthlyTopUps: { payer: Place; order: TopUpOrder }[];
  pushListeners: Set<(message: PushMessage) => void>;
  /** Pushed while no app was listening. */
  undelivered: PushMessage[];
  answers: Answer[];
  requests: RecordedRequest[];
}
