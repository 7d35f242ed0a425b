import { createContext, useContext } from 'react';

interface AvatarChoices {
  /** The picture chosen for a number or an agreement, 0 when none was. */
  getAvatarIndex: (msisdn: string) => number;
  setAvatarIndex: (msisdn: string, iconIndex: number) => void;
}

/** Where the chosen pictures are kept. The app's root provides it. */
export const AvatarStateContext = createContext<AvatarChoices>({
  getAvatarIndex: () => 0,
  setAvatarIndex: () => undefined,
});

export const useAvatarState = () => useContext(AvatarStateContext);
