import { addBackgroundNotification } from './backgroundInbox';
import { checkPermissions } from '../device/checkPermissions';
import { checkFirebaseId } from '../device/useFirebaseDeviceId';

/** Catches up with what may have changed while the app was not open. Nobody waits for it. */
export function refreshPush() {
  void checkPermissions();
  void checkFirebaseId();
  addBackgroundNotification().catch((error: unknown) =>
    console.warn('Messages from the background could not be moved', error),
  );
}
