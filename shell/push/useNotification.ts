/*
 * Joins the prompt, the inbox, the enabling query and the checks into one object, so that callers
 * need a single hook. The inbox is spread after the prompt, so its member would win if both had
 * one of the same name.
 */
import { addBackgroundNotification } from './backgroundInbox';
import { checkPermissions } from './checkPermissions';
import { useEnableNotificationQuery } from './useEnableNotificationQuery';
import { useFirebaseDeviceId } from './useFirebaseDeviceId';
import { useInbox } from './useInbox';
import { useNotificationPrompt } from './useNotificationPrompt';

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
