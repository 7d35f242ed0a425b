import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    CustomerServiceInboxView: { initialTab?: InboxTab; source?: 'app' | 'push_message' } | undefined;
    NotificationMessageView: { messageId: string };
  }
}

/** Letters of the contact centre, and push messages kept on this device. */
export type InboxTab = 'inbox' | 'messages';

/** What the dashboard's bell opens, and the inbox of the help area. */
export const customerServiceInboxGroup = [
  screen('CustomerServiceInboxView', () => import('./CustomerServiceInboxView')),
  screen('NotificationMessageView', () => import('./NotificationMessageView'), {
    titleKey: 'ViewTitles:NotificationsMessage',
  }),
];
