/*
 * Shows the PIN pad and hands a completed PIN to the login hook, which compares it and signs in.
 */
import { Center, LoadingSpinner, Logo, PinPad, ScrollContainer } from '@/ui-kit';

import { PIN_LENGTH } from './PinSetupViewBody';
import { useAppPinLogin } from './useAppPinLogin';

/** Signing in with the app's PIN. */
export function PinLoginView() {
  const { isLoading, onPinLogin } = useAppPinLogin();
  // The spinner replaces the pad, so no second PIN can be typed while one is being checked.
  if (isLoading) return <LoadingSpinner />;
  return (
    <ScrollContainer>
      <Center flex={1} marginBottom={48}>
        <Logo variant="horizontal" width={222} height={64} />
      </Center>
      <PinPad length={PIN_LENGTH} onPinCompleted={(pin) => void onPinLogin(pin)} />
    </ScrollContainer>
  );
}
