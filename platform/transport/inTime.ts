import { onNetworkChange } from '@/platform/network';

const readers = ['text', 'json', 'blob', 'arrayBuffer'] as const;

/** An operator who takes longer for the whole answer has lost the request: no screen may wait for ever. */
const PATIENCE = 30_000;

/** Runs when the connection goes; one that has not been there cannot. */
function onConnectionLost(run: () => void) {
  let last: string | null = 'none';
  return onNetworkChange(({ type }) => {
    if (type === 'none' && last !== 'none') run();
    last = type;
  });
}

/**
 * Sends a request that ends in time, also when its answer stops halfway.
 *
 * Every engine has words of its own for a lost connection, and some say them only while the answer is being read.
 * Here they all become "Network request failed". What the app gave up itself, or cannot parse, stays what it was.
 */
export async function inTime(
  send: (options: RequestInit) => Promise<Response>,
  options: RequestInit = {},
): Promise<Response> {
  const { signal: given } = options;
  const stop = new AbortController();
  if (given?.aborted) stop.abort();
  else given?.addEventListener('abort', () => stop.abort());

  let giveUp!: (error: Error) => void;
  const late = new Promise<never>((_resolve, reject) => (giveUp = reject));
  late.catch(() => undefined);
  const settle = () => {
    clearTimeout(timer);
    stopWatching();
  };
  // Also where nobody reads the answer.
  const end = () => {
    settle();
    giveUp(new Error('No answer'));
    stop.abort();
  };
  const timer = setTimeout(end, PATIENCE);
  // The system may go on waiting for what cannot come any more.
  const stopWatching = onConnectionLost(end);

  const fail = (error: unknown): never => {
    settle();
    const isOwn = given?.aborted || (error as Error | undefined)?.name === 'SyntaxError';
    throw isOwn ? error : new TypeError('Network request failed');
  };

  const response = await Promise.race([send({ ...options, signal: stop.signal }), late]).catch(fail);
  for (const name of readers) {
    const read = response[name]?.bind(response) as (() => Promise<never>) | undefined;
    if (!read) continue;
    response[name] = () =>
      response.bodyUsed ? read() : Promise.race([read(), late]).catch(fail).finally(settle);
  }
  return response;
}
