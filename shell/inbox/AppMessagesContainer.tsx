import type { PropsWithChildren } from 'react';

import { useAppMessage } from './useAppMessage';

/** Receives push messages for the whole app. Inside the navigation container: tapped messages open screens. */
export function AppMessagesContainer({ children }: PropsWithChildren) {
  useAppMessage();
  return children;
}
