import { Hono } from 'hono';
import { createMiddleware } from 'hono/factory';
import { streamSSE } from 'hono/streaming';

import { empty, readJson, text, type Env } from './context';
import type { Answer } from './records/world';
import { refuse } from './refuse';
import { onlyFromHere } from './strangers';
import { setPace } from './world/orders';
import { listen, push } from './world/push';
import { reset } from './world/worlds';

const sameEndpoint = (a: Answer, b: Answer) => a.method === b.method && a.path === b.path;

/** How a journey sets the scene and sees what the app sent. */
export const steering = new Hono<Env>()
  .use(onlyFromHere)
  .post('/reset', (c) => {
    reset(c.var.world);
    return empty(c);
  })
  .post('/answers', async (c) => {
    const { method, path, status, body, delay = 0, times } = await readJson(c);
    if (!Number.isInteger(status) || Number(status) < 200 || Number(status) > 599)
      refuse(400, 'invalid_status');
    const answer: Answer = {
      method: text(method).toUpperCase(),
      path: text(path),
      status: Number(status),
      body,
      delay: Number(delay),
      times: times === undefined ? undefined : Number(times),
    };
    // A standing answer gives way to whatever is asked for later.
    const { world } = c.var;
    world.answers = [...world.answers.filter((one) => one.times || !sameEndpoint(one, answer)), answer];
    return empty(c);
  })
  .delete('/answers', (c) => {
    c.var.world.answers = [];
    return empty(c);
  })
  .delete('/sessions', (c) => {
    c.var.world.sessions = [];
    return empty(c);
  })
  .post('/pace', async (c) => {
    const { pending } = await readJson(c);
    if (typeof pending !== 'number' || !(pending >= 0)) return refuse(400, 'invalid_pace');
    setPace(c.var.world, pending);
    return empty(c);
  })
  .get('/requests', (c) => c.json(c.var.world.requests))
  .get('/codes', (c) => c.json(c.var.world.codes))
  .post('/push', async (c) => {
    const { message } = await readJson(c);
    if (typeof message !== 'object' || message === null) return refuse(400, 'invalid_message');
    push(c.var.world, message);
    return empty(c);
  })
  .get('/push-stream', (c) =>
    streamSSE(c, async (stream) => {
      // The browser counts the connection as open from the first byte on.
      await stream.write(': \n\n');
      const stop = listen(c.var.world, (message) => void stream.writeSSE({ data: JSON.stringify(message) }));
      // A sign of life, so that nothing between the two closes a silent connection.
      const signs = setInterval(() => void stream.write(': \n\n'), 20_000).unref();
      await new Promise<void>((done) => stream.onAbort(done));
      clearInterval(signs);
      stop();
    }),
  );

const matches = (pattern: string, path: string) => {
  const parts = pattern.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}$`).test(path);
};

const mostRecorded = 10_000;

/** Keeps what came in, and gives the answer that a journey asked for in place of the real one. */
export const recordAndReplace = createMiddleware<Env>(async (c, next) => {
  const { world } = c.var;
  const { method, path } = c.req;
  const body = (await c.req.text()).slice(0, mostRecorded);
  world.requests.push({ method, path, query: c.req.query(), headers: c.req.header(), body });
  if (world.requests.length > 5000) world.requests.shift();

  const answer = world.answers.find((one) => one.method === method && matches(one.path, path));
  if (!answer) return next();
  if (answer.times && --answer.times === 0) world.answers = world.answers.filter((one) => one !== answer);
  await new Promise((done) => setTimeout(done, answer.delay));
  return answer.body === undefined || answer.status === 204
    ? new Response(null, { status: answer.status, headers: { 'content-length': '0' } })
    : Response.json(answer.body, { status: answer.status });
});
