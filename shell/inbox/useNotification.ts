/*
 * Gathers the hooks and functions around push messages into one object, so that a screen makes a
 * single call. Spreads apply in order: a key from the inbox replaces an equal one from the prompt.
 */
import { addBackgroundNotification } from './backgroundInbox';
import { checkPermissions } from '../device/checkPermissions';
import { useEnableNotificationQuery } from '../device/useEnableNotificationQuery';
import { useFirebaseDeviceId } from '../device/useFirebaseDeviceId';
import { useInbox } from './useInbox';
import { useNotificationPrompt } from '../device/useNotificationPrompt';

/** The customer's push messages, and all that decides whether they come. */
export function useNotification() {
  const { checkFirebaseId } = useFirebaseDeviceId();
  return {
    ...useNotificationPrompt(),
    ...useInbox(),
    enableNotificationQuery: useEnableNotificationQuery(),
    checkPermissions,
    checkFirebaseId,
    addBackgroundNotification,
  };
}
