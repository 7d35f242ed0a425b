import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SalesPointsMapView: undefined;
  }
}

/** Where the operator has its shops. */
export const salesPointsGroup = [screen('SalesPointsMapView', () => import('./SalesPointsMapView'))];
