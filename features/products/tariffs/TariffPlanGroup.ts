/*
 * Registers the six screens of a plan change and declares the params of their routes. Each screen
 * is imported dynamically. The status screen is the one route with params; it is listed as a
 * result of the confirmation and has no back button in its header.
 */
import type { ApiErrorCode } from '@/core/api';
import { screen } from '@/shell/navigation';

/**
 * Merges with the AppRoutes interface of the routes module, which lets the compiler check the
 * names and params of these routes wherever that interface is used.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TariffPlanView: undefined;
    AvailableTariffPlansView: undefined;
    ChangeTariffPlanView: undefined;
    ConfirmChangeTariffView: undefined;
    /** `errorCode` is that of a refusal. */
    ChangeTariffStatusView: {
      status: 'SUCCESS' | 'ERROR';
      tariffPlanName?: string;
      errorCode?: ApiErrorCode;
    };
    TariffPlanDetailsView: undefined;
  }
}

/** The tariff plan of a prepaid number, and the way to another. */
export const tariffPlanGroup = [
  screen('TariffPlanView', () => import('./TariffPlanView')),
  screen('AvailableTariffPlansView', () => import('./AvailableTariffPlansView'), {
    titleKey: 'ViewTitles:ActiveTariffPlansView',
  }),
  screen('ChangeTariffPlanView', () => import('./ChangeTariffPlanView')),
  screen('ConfirmChangeTariffView', () => import('./ConfirmChangeTariffView'), {
    results: ['ChangeTariffStatusView'],
  }),
  screen('ChangeTariffStatusView', () => import('./ChangeTariffStatusView'), {
    headerBackVisible: false,
  }),
  screen('TariffPlanDetailsView', () => import('./TariffPlanDetailsView'), {
    titleKey: 'ViewTitles:ChangeTariffStatusView',
  }),
];
