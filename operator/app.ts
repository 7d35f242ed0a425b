/*
 * Puts the operator together as one app, whose handlers run in the order they are added. The world
 * is set before any route needs it, and recording stands before the API so that it can answer in
 * its place. Files come late and leave API paths to the 404 below.
 */
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { compress } from 'hono/compress';
import { HTTPException } from 'hono/http-exception';
import { secureHeaders } from 'hono/secure-headers';

import { appFiles } from './appFiles';
import { empty, inWorld, type Env } from './context';
import { pages } from './pages';
import { errorBody, refuse } from './refuse';
import { api } from './routes';
import { oauth } from './routes/oauth';
import { recordAndReplace, steering } from './steering';

/** The whole operator. Whoever wants to listen hands it to a server; tests ask it directly. */
export const app = new Hono<Env>()
  .use(secureHeaders({ referrerPolicy: 'same-origin', strictTransportSecurity: false }))
  .use(bodyLimit({ maxSize: 1024 * 1024, onError: () => refuse(413, 'payload_too_large') }))
  .use(inWorld)
  .route('/', pages)
  .route('/operator', steering)
  .use('/api/*', compress(), recordAndReplace)
  .use('/oauth/*', recordAndReplace)
  .route('/api', api)
  .route('/oauth', oauth)
  .get('*', (c, next) => (/^\/(api|oauth|operator)(\/|$)/.test(c.req.path) ? next() : appFiles(c, next)))
  .get('/favicon.ico', empty);

app.notFound((c) => c.json(errorBody(404, 'not_found'), 404));

app.onError((error, c) => {
  if (error instanceof HTTPException) {
    // A refusal that already carries JSON goes out as it is; other HTTP errors are given a body
    // with the same status.
    const isReadable = error.res?.headers.get('content-type') === 'application/json';
    return isReadable ? error.getResponse() : c.json(errorBody(error.status), error.status);
  }
  // The details stay in the log; the client only learns of an internal error.
  console.error(error);
  return c.json(errorBody(500, 'internal_error'), 500);
});
