import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ESimCardDataView: undefined;
  }
}

/** The registration of cards by their owner. */
export const simRegistrationGroup = [
  screen(
    'ESimCardDataView',
    lateScreen(() => import('./ESimCardDataView').then((m) => m.ESimCardDataView)),
    { titleKey: 'ViewTitles:ESimCardDataView' },
  ),
];
