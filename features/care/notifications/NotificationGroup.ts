import { lateScreen, loadedScreen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    EnableNotificationOnStartView: undefined;
    EnableNotificationView: undefined;
  }
}

const EnableNotificationView = lateScreen(() =>
  import('./EnableNotificationView').then((m) => m.EnableNotificationView),
);
const options = { titleKey: 'ViewTitles:Notifications' } as const;

/** The invitation to allow notifications as a step of the onboarding. */
export const notificationGroup = [
  loadedScreen('EnableNotificationOnStartView', EnableNotificationView, options),
];

/** The same for whoever has declined it there, and presses the home screen's bell. */
export const laterNotificationGroup = [
  loadedScreen('EnableNotificationView', EnableNotificationView, options),
];
