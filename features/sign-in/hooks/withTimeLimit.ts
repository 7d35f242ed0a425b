const LIMIT = 30_000;

/** An answer that never comes counts as a lost connection: nobody waits without end. */
export async function withTimeLimit<T>(answer: Promise<T>, limit = LIMIT): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new TypeError('Network request failed')), limit);
  });
  try {
    return await Promise.race([answer, end]);
  } finally {
    clearTimeout(timer);
  }
}
