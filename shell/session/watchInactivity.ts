/**
 * Reports false each time that nothing has happened for the given time, and true with what happens next. It goes by a clock
 * that nobody can set.
 */
export function watchInactivity(timeout: number, report: (isActive: boolean) => void) {
  let lastActivity = performance.now();
  let isIdle = false;
  let timer = setTimeout(look, timeout);

  // A finger on its way acts a hundred times a second: the timer looks back instead of starting anew each time.
  function look() {
    const left = lastActivity + timeout - performance.now();
    timer = setTimeout(look, left > 0 ? left : timeout);
    if (left > 0) return;
    isIdle = true;
    report(false);
  }

  return {
    act: () => {
      lastActivity = performance.now();
      if (!isIdle) return;
      isIdle = false;
      clearTimeout(timer);
      timer = setTimeout(look, timeout);
      report(true);
    },
    stop: () => clearTimeout(timer),
  };
}
