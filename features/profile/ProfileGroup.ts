import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    AccountView: undefined;
  }
}

/** The customer's profile, as an area of the menu. */
export const ProfileView = lateScreen(() => import('./menu/ProfileView').then((m) => m.ProfileView));

/** The customer's own area: data, consents, documents and settings. */
export const profileGroup = [screen('AccountView', ProfileView, { headerShown: false })];
