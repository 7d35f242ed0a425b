import { addListener, getOtp, removeListener } from 'react-native-otp-verify';

/** The texts of messages with a code for this app, until the returned function is called. */
export function onSmsCode(listener: (text: string) => void): () => void {
  let stopped = false;
  getOtp().then(
    () => !stopped && addListener(listener),
    () => console.info('Codes are not read from messages'),
  );
  return () => {
    stopped = true;
    removeListener();
  };
}
