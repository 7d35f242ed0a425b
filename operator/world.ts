import type { Attempts } from './attempts';
import type { SentCode } from './codes';
import { demoCustomers } from './data/customers';
import { demoSharings, type Sharing } from './data/sharings';
import type { Account, Customer, Secret } from './data/types';
import { unclaimedAccounts } from './data/unclaimedAccounts';
import type { ContactMessage } from './pages/contact';
import type { CardProcess, Transaction } from './payments';
import type { PushMessage } from './push';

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
  /** Logins by the token of a contact page's address. */
  contactTokens: Map<string, string>;
  pushListeners: Set<(message: PushMessage) => void>;
  /** Pushed while no app was listening. */
  undelivered: PushMessage[];
  answers: Answer[];
  requests: RecordedRequest[];
}

const newWorld = (): World => ({
  customers: demoCustomers(),
  unclaimed: unclaimedAccounts(),
  sharings: demoSharings(),
  sessions: [],
  preauthorizations: new Set(),
  codes: [],
  attempts: new Map(),
  transactions: new Map(),
  cardProcesses: new Map(),
  contactMessages: [],
  contactTokens: new Map(),
  pushListeners: new Set(),
  undelivered: [],
  answers: [],
  requests: [],
});

const worlds = new Map<string, World>();
const mostWorlds = 100;

export function worldOf(name = '') {
  const world = worlds.get(name) ?? newWorld();
  // The world that was used longest ago comes first and makes room.
  worlds.delete(name);
  worlds.set(name, world);
  const [oldest] = worlds.keys();
  if (worlds.size > mostWorlds && oldest !== undefined) worlds.delete(oldest);
  return world;
}

/** An app that listens for push messages goes on listening. */
export const reset = (world: World) =>
  void Object.assign(world, { ...newWorld(), pushListeners: world.pushListeners });
