export { useAppUpdate } from './api/appUpdate';
export { useContactUnreadEmailCount } from './api/unreadMessages';
export { sevraBoxSetupMachine } from './machines/sevraBoxSetupMachine';
export { customerServiceInboxGroup, notificationGroup } from './NotificationGroup';
