import { demoCustomers } from './data/customers';
import type { Customer } from './data/types';

export interface Answer {
  method: string;
  path: string;
  status: number;
  body?: unknown;
  /** Milliseconds before it is given. */
  delay?: number;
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
}

/** Everything that one journey, or everybody without the cookie, shares. */
export interface World {
  customers: Customer[];
  sessions: Session[];
  answers: Answer[];
  requests: RecordedRequest[];
}

const newWorld = (): World => ({ customers: demoCustomers(), sessions: [], answers: [], requests: [] });

const worlds = new Map<string, World>();
const mostWorlds = 200;

export function worldOf(name = '') {
  const world = worlds.get(name) ?? newWorld();
  // The world used longest ago comes first and makes room.
  worlds.delete(name);
  worlds.set(name, world);
  const [oldest] = worlds.keys();
  if (worlds.size > mostWorlds && oldest !== undefined) worlds.delete(oldest);
  return world;
}

export const reset = (name = '') => void Object.assign(worldOf(name), newWorld());
