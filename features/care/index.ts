export { useContactUnreadEmailCount } from './api/unreadMessages';
export { helpPageScreens } from './help/helpPageScreens';
export { HelpNavigator } from './help/lateHelpNavigator';
export { SectionHelp } from './help/SectionHelp';
export { useHelp } from './help/useHelp';
export { customerServiceInboxGroup, notificationGroup } from './inbox/inboxScreens';
export { payTvScreens } from './pay-tv/payTvScreens';
export { useSevraBox } from './pay-tv/useSevraBox';
export { salesPointsGroup } from './sales-points/salesPointsScreens';
