const readers = ['text', 'json', 'blob', 'arrayBuffer'] as const;

/** An operator who takes longer has lost the request: no screen may wait for ever. */
const PATIENCE = 30_000;

function inTime(answer: Promise<Response>) {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No answer')), PATIENCE);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}

/**
 * Every engine has words of its own for a lost connection, and some say them only while the answer is being read.
 * Here they all become "Network request failed". What the app gave up itself, or cannot parse, stays what it was.
 */
export async function nameLoss(answer: Promise<Response>, signal?: AbortSignal | null) {
  const fail = (error: unknown): never => {
    const isOwn = signal?.aborted || (error as Error | undefined)?.name === 'SyntaxError';
    throw isOwn ? error : new TypeError('Network request failed');
  };
  const response = await inTime(answer).catch(fail);
  for (const name of readers) {
    const read = response[name]?.bind(response) as (() => Promise<never>) | undefined;
    if (read) response[name] = () => (response.bodyUsed ? read() : read().catch(fail));
  }
  return response;
}
