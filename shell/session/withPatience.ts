/** Waits for the work to end, but not longer than this. The work can ask whether its time is over. */
export async function withPatience(limit: number, work: (isOver: () => boolean) => Promise<void>) {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, limit);
  });
  await Promise.race([work(() => isOver), end]);
  isOver = true;
  clearTimeout(timer);
}
