import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ESimCardDataView: undefined;
  }
}

/** The registration of cards by their owner. */
export const simRegistrationGroup = [screen('ESimCardDataView', () => import('./ESimCardDataView'))];
