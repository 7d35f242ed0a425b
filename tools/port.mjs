import { createServer } from 'node:net';

import { stop } from './stop.mjs';

/** Listens for a moment: tells the port, or nothing where another program has it. */
const tryPort = (port) =>
  new Promise((tried) => {
    const server = createServer()
      .once('error', () => tried(undefined))
      .listen(port, () => {
        const found = server.address().port;
        server.close(() => tried(found));
      });
  });

export const freePort = () => tryPort(0);

/** The port that was asked for (PORT, or else the usual one), which must be free. */
export async function givenPort() {
  const port = Number(process.env.PORT ?? 8080);
  if (!Number.isInteger(port) || port < 1 || port > 65535) stop('PORT must be a number from 1 to 65535.');
  if (!(await tryPort(port))) stop(`Port ${port} is taken: end what uses it, or set PORT to another one.`);
  return port;
}
