/** Reports false once nothing has happened for the given time, and true with what happens next. */
export function watchInactivity(timeout: number, report: (isActive: boolean) => void) {
  let lastActivity = Date.now();
  let timer: ReturnType<typeof setTimeout> | undefined;

  // A finger on its way acts a hundred times a second: the timer looks back instead of starting anew each time.
  function look() {
    const left = lastActivity + timeout - Date.now();
    timer = left > 0 ? setTimeout(look, left) : undefined;
    if (!timer) report(false);
  }
  look();

  return {
    act: () => {
      lastActivity = Date.now();
      if (timer) return;
      look();
      report(true);
    },
    stop: () => clearTimeout(timer),
  };
}
