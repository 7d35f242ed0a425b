import { onSmsCode } from '@/platform/smsCode';

/**
 * Reads a code of so many digits from the text messages that arrive. It returns what runs when a code screen opens,
 * which in turn returns what ends the reading: `useEffect(appOtpReader(4, setCode), [])`.
 */
export const appOtpReader = (length: number, onCode: (code: string) => void) => () =>
  onSmsCode((text) => {
    const [code] = new RegExp(`\\d{${length}}`).exec(text) ?? [];
    if (code) onCode(code);
  });
