import { addListener, getOtp } from 'react-native-otp-verify';

/** What the library passes on when no message came in five minutes. */
const TIME_OUT = 'Timeout Error.';

/** The system hands over one message each time it is asked. */
const ask = () => getOtp().catch(() => console.info('Codes are not read from messages'));

/** The texts of messages with a code for this app, until the returned function is called. */
export function onSmsCode(listener: (text: string) => void): () => void {
  const subscription = addListener((text) => {
    void ask();
    if (text !== TIME_OUT) listener(text);
  });
  void ask();
  return () => subscription.remove();
}
