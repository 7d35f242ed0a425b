import { lateScreen, loadedScreen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** Texts, as the link gave them. */
    AdminLoginDeepLink: Record<string, string | undefined> | undefined;
  }
}

/** A customer's session, opened by an administrator's link. */
export const adminLoginGroup = [
  loadedScreen(
    'AdminLoginDeepLink',
    lateScreen(() => import('./AdminLoginView').then((m) => m.AdminLoginView)),
    { headerShown: false },
  ),
];
