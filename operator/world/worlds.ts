import { demoCustomers } from '../data/customers';
import { demoSharings } from '../data/sharings';
import { unclaimedAccounts } from '../data/unclaimedAccounts';
import type { World } from '../records/world';

const usualPace = 3000;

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
  proofs: new Map(),
  pace: usualPace,
  orders: new Set(),
  monthlyTopUps: [],
  pushListeners: new Set(),
  undelivered: [],
  answers: [],
  requests: [],
});

const worlds = new Map<string, World>();
const mostWorlds = 100;

export function worldOf(name = '') {
  const world = worlds.get(name) ?? newWorld();
  // The world that was used longest ago comes first and makes room; the one without a name is everybody's.
  worlds.delete(name);
  worlds.set(name, world);
  if (worlds.size > mostWorlds) {
    const oldest = [...worlds.keys()].find((one) => one !== '');
    if (oldest !== undefined) worlds.delete(oldest);
  }
  return world;
}

/** An app that listens for push messages goes on listening, and a journey keeps its pace. */
export function reset(world: World) {
  for (const { timer } of world.orders) clearTimeout(timer);
  const { pushListeners, pace } = world;
  Object.assign(world, { ...newWorld(), pushListeners, pace });
}
