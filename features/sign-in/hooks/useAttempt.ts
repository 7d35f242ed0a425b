import { useEffect, useEffectEvent, useRef, useState } from 'react';

export interface Attempt {
  /** Its screen has gone, or its result stands: whatever still arrives counts no more. */
  isOver: boolean;
}

/** Lets one attempt run at a time. Leaving the screen ends it. */
export function useAttempt(onAbandon: () => void) {
  const [isRunning, setRunning] = useState(false);
  const running = useRef<Attempt | null>(null);

  const abandon = useEffectEvent(() => {
    if (!running.current || running.current.isOver) return;
    running.current.isOver = true;
    onAbandon();
  });
  useEffect(() => () => abandon(), []);

  /** Does nothing while another attempt runs. */
  const attempt = async <T>(work: (own: Attempt) => Promise<T>): Promise<T | undefined> => {
    if (running.current) return undefined;
    const own: Attempt = { isOver: false };
    running.current = own;
    setRunning(true);
    try {
      return await work(own);
    } finally {
      running.current = null;
      setRunning(false);
    }
  };

  return { isRunning, attempt };
}
