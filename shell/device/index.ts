export { checkPermissions } from './checkPermissions';
export { useDeviceId } from './useDeviceId';
export { type EnableNotificationContent, useEnableNotificationQuery } from './useEnableNotificationQuery';
export { checkFirebaseId, useFirebaseDeviceId } from './useFirebaseDeviceId';
