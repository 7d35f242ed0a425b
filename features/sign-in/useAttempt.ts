import { useEffect, useEffectEvent, useRef, useState } from 'react';

export interface Attempt {
  /** The customer has turned away, or its result stands: whatever still arrives counts no more. */
  isOver: boolean;
}

/** Lets one attempt run at a time. Leaving the screen ends it, and none begins there later. */
export function useAttempt(onAbandon: () => void) {
  const [isRunning, setRunning] = useState(false);
  const running = useRef<Attempt | null>(null);
  const isShown = useRef(true);

  const abandon = () => {
    const own = running.current;
    if (!own || own.isOver) return;
    own.isOver = true;
    running.current = null;
    setRunning(false);
    onAbandon();
  };

  const leave = useEffectEvent(abandon);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      leave();
    };
  }, []);

  /** Does nothing while another attempt runs. */
  const attempt = async <T>(work: (own: Attempt) => Promise<T>): Promise<T | undefined> => {
    if (running.current || !isShown.current) return undefined;
    const own: Attempt = { isOver: false };
    running.current = own;
    setRunning(true);
    try {
      return await work(own);
    } finally {
      if (running.current === own) {
        running.current = null;
        setRunning(false);
      }
    }
  };

  return { isRunning, attempt, abandon };
}
