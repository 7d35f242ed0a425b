import { createContext } from 'react';

/** Whether the screen around is the one in front. What lies over a screen shows with it only. */
export const ScreenInFront = createContext(true);
