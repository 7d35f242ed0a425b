import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    MsisdnDetailsView: { initialTab?: string } | undefined;
  }
}

export const dashboardGroup = [
  screen(
    'MsisdnDetailsView',
    lateScreen(() => import('./screens/MsisdnDetailsView').then((m) => m.MsisdnDetailsView)),
  ),
];
