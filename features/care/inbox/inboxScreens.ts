import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    EnableNotificationOnStartView: undefined;
    EnableNotificationView: undefined;
    CustomerServiceInboxView: { initialTab?: InboxTab; source?: 'app' | 'push_message' } | undefined;
    NotificationMessageView: { messageId: string };
  }
}

/** Letters of the contact centre, and push messages kept on this device. */
export type InboxTab = 'inbox' | 'messages';

const loadInvitation = () => import('./EnableNotificationView').then((m) => m.EnableNotificationView);
const invitation = { titleKey: 'ViewTitles:Notifications' };

/** The invitation to allow notifications as a step of the onboarding. */
export const notificationGroup = [
  loadedScreen('EnableNotificationOnStartView', lateScreen(loadInvitation), invitation),
];

/** What the dashboard's bell opens, and the inbox of the help area. */
export const customerServiceInboxGroup = [
  loadedScreen('EnableNotificationView', lateScreen(loadInvitation), invitation),
  screen('CustomerServiceInboxView', () => import('./CustomerServiceInboxView'), {
    titleKey: 'ViewTitles:CustomerServiceInboxView',
  }),
  screen('NotificationMessageView', () => import('./NotificationMessageView'), {
    titleKey: 'ViewTitles:NotificationsMessage',
  }),
];
