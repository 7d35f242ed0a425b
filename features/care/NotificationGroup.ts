import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    EnableNotificationOnStartView: undefined;
    EnableNotificationView: undefined;
  }
}

const load = () => import('./screens/EnableNotificationView').then((m) => m.EnableNotificationView);
const options = { titleKey: 'ViewTitles:Notifications' };

/** The invitation to allow notifications as a step of the onboarding. */
export const notificationGroup = [screen('EnableNotificationOnStartView', lateScreen(load), options)];

/** What the dashboard's bell opens. */
export const customerServiceInboxGroup = [screen('EnableNotificationView', lateScreen(load), options)];
