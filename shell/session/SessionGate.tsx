import { useEffectEvent, useLayoutEffect, useState, type PropsWithChildren } from 'react';

import { isSessionOver } from './sessionTime';
import { useLogout } from './useLogout';
import { useRefusedToken } from './useRefusedToken';
import { useSessionOverAlert } from './useSessionOverAlert';

/**
 * Android may make the app's window anew while the session lives on; a change of the text size is enough. A session
 * whose time is over then ends before anything is drawn.
 */
export function SessionGate({ children }: PropsWithChildren) {
  const [isOver, setOver] = useState(isSessionOver);
  const { logOutAtOnce } = useLogout();
  const tellSessionOver = useSessionOverAlert();
  useRefusedToken();
  const end = useEffectEvent(() => {
    logOutAtOnce();
    tellSessionOver();
    setOver(false);
  });
  useLayoutEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- happens once, before anything is drawn
    if (isOver) end();
  }, [isOver]);
  return isOver ? null : children;
}
