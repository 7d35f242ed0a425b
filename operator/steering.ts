import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';

import { empty, readJson, text, type Env } from './context';
import { refuse } from './refuse';
import { reset } from './world';

/** How a journey sets the scene and sees what the app sent. */
export const steering = new Hono<Env>()
  .post('/reset', (c) => {
    reset(getCookie(c, 'world'));
    return empty(c);
  })
  .post('/answers', async (c) => {
    const { method, path, status, body, delay, times } = await readJson(c);
    if (typeof status !== 'number' || status < 200 || status > 599) refuse(400, 'invalid_status');
    c.var.world.answers.push({
      method: text(method),
      path: text(path),
      status,
      body,
      delay: Number(delay ?? 0),
      times: times === undefined ? undefined : Number(times),
    });
    return empty(c);
  })
  .get('/requests', (c) => c.json(c.var.world.requests));

const matches = (pattern: string, path: string) => {
  const parts = pattern.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}$`).test(path);
};

/** Keeps what came in, and gives the answer that a journey asked for in place of the real one. */
export const recordAndReplace = createMiddleware<Env>(async (c, next) => {
  const { answers, requests } = c.var.world;
  const { method, path } = c.req;
  requests.push({ method, path, query: c.req.query(), headers: c.req.header(), body: await c.req.text() });
  if (requests.length > 5000) requests.shift();

  const answer = answers.find((a) => a.method === method && matches(a.path, path));
  if (!answer) return next();
  if (answer.times && --answer.times === 0) answers.splice(answers.indexOf(answer), 1);
  await new Promise((done) => setTimeout(done, answer.delay));
  const { status, body } = answer;
  return body === undefined
    ? new Response(null, { status, headers: { 'content-length': '0' } })
    : Response.json(body, { status });
});
