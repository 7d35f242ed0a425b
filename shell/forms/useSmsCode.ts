import { useEffect, useEffectEvent } from 'react';

import { appOtpReader } from '../contacts/appOtpReader';

/** Reads the code from text messages while the screen shows. The latest `onCode` gets it. */
export function useSmsCode(length: number, onCode: (code: string) => void) {
  const receive = useEffectEvent(onCode);
  useEffect(() => appOtpReader(length, (code) => receive(code))(), [length]);
}
