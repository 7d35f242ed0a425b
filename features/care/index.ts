export { careGroup } from './CareGroup';
export { HelpNavigator } from './help/lateHelpNavigator';
export { SectionHelp } from './help/SectionHelp';
export { useHelp } from './help/useHelp';
export { notificationGroup } from './notifications/NotificationGroup';
export type { SevraBoxAccount, SevraBoxService } from './pay-tv/api';
export { useSevraBox } from './pay-tv/useSevraBox';
export { useContactUnreadEmailCount } from './unreadMessages';
