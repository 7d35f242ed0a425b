import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { HTTPException } from 'hono/http-exception';

import { appFiles } from './appFiles';
import { inWorld, signedIn, type Env } from './context';
import { errorBody, refuse } from './refuse';
import { application } from './routes/application';
import { client } from './routes/client';
import { devices } from './routes/devices';
import { oauth } from './routes/oauth';
import { regulations } from './routes/regulations';
import { subscription } from './routes/subscription';
import { recordAndReplace, steering } from './steering';

const api = new Hono<Env>()
  .use('/api/*', recordAndReplace)
  .use('/oauth/*', recordAndReplace)
  .route('/oauth', oauth)
  .route('/api', application)
  .route('/api/v1', devices)
  .route('/api/v1/sso/client', client)
  .get('/api/v1/sso/authorized-accounts', signedIn, (c) =>
    c.json({ accounts: c.var.session.customer.accounts.filter(({ isAuthorized }) => isAuthorized) }),
  )
  .route('/api/v1/sso', regulations)
  .route('/api/v1/subscription', subscription);

const served = /^\/(api|oauth|operator)(\/|$)/;

export const app = new Hono<Env>()
  .use(bodyLimit({ maxSize: 1024 * 1024, onError: () => refuse(413, 'payload_too_large') }))
  .use(inWorld)
  .route('/operator', steering)
  .route('/', api)
  .get('*', (c, next) => (served.test(c.req.path) ? next() : appFiles(c, next)));

app.notFound((c) => c.json(errorBody(404, 'not_found'), 404));

app.onError((error, c) => {
  if (error instanceof HTTPException) return error.getResponse();
  console.error(error);
  return c.json(errorBody(500, 'internal_error'), 500);
});
