/** Waits for work to end, but not longer than this. The work itself goes on. */
export async function withPatience(limit: number, work: Promise<void>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, limit);
  });
  await Promise.race([work, end]);
  clearTimeout(timer);
}
