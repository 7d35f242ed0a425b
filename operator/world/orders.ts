import type { Order, World } from '../records/world';

function schedule(world: World, order: Order) {
  clearTimeout(order.timer);
  const end = () => {
    world.orders.delete(order);
    order.finish();
  };
  const left = order.since + world.pace - Date.now();
  if (left > 0) order.timer = setTimeout(end, left).unref();
  else end();
}

/** Ends what was asked for after the world's usual time; at once where that is none. */
export function later(world: World, finish: () => void) {
  const order: Order = { since: Date.now(), finish };
  world.orders.add(order);
  schedule(world, order);
}

/** Orders that are under way take the new time, too. */
export function setPace(world: World, pace: number) {
  world.pace = pace;
  for (const order of [...world.orders]) schedule(world, order);
}

/** When something that is asked for now will be through. */
export const whenDone = ({ pace }: World) => new Date(Date.now() + pace).toISOString();
