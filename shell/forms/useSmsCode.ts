import { useEffect, useEffectEvent } from 'react';

import { onSmsCode } from '@/platform/smsCode';

/** Takes the code out of a text message that arrives while the screen shows: its first run of `length` digits. */
export function useSmsCode(length: number, onCode: (code: string) => void) {
  const receive = useEffectEvent((text: string) => {
    const [code] = new RegExp(`\\d{${length}}`).exec(text) ?? [];
    if (code) onCode(code);
  });
  useEffect(() => onSmsCode(receive), []);
}
