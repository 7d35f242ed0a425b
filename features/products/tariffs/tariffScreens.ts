/*
 * Lists the six screens of a plan change with the keys of their titles. Each import is followed by
 * a step that picks the named export, so lateScreen gets a promise of the component and not of the
 * whole module. The details and status screens share one title key, and the status screen hides
 * the back button of its header.
 */
import { lateScreen, screen } from '@/shell/navigation';

/**
 * Merges these routes into AppRoutes. Undefined marks a route without params, while the status
 * screen has to be given its status.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TariffPlanView: undefined;
    AvailableTariffPlansView: undefined;
    ChangeTariffPlanView: undefined;
    ConfirmChangeTariffView: undefined;
    ChangeTariffStatusView: { status: 'SUCCESS' | 'ERROR' };
    TariffPlanDetailsView: undefined;
  }
}

/** The tariff plan of a prepaid number, and the way to another. */
export const tariffScreens = [
  screen(
    'TariffPlanView',
    lateScreen(() => import('./TariffPlanView').then((m) => m.TariffPlanView)),
    { titleKey: 'ViewTitles:TariffPlanView' },
  ),
  screen(
    'AvailableTariffPlansView',
    lateScreen(() => import('./AvailableTariffPlansView').then((m) => m.AvailableTariffPlansView)),
    { titleKey: 'ViewTitles:ActiveTariffPlansView' },
  ),
  screen(
    'ChangeTariffPlanView',
    lateScreen(() => import('./ChangeTariffPlanView').then((m) => m.ChangeTariffPlanView)),
    { titleKey: 'ViewTitles:ChangeTariffPlanView' },
  ),
  screen(
    'ConfirmChangeTariffView',
    lateScreen(() => import('./ConfirmChangeTariffView').then((m) => m.ConfirmChangeTariffView)),
    { titleKey: 'ViewTitles:ConfirmChangeTariffView' },
  ),
  screen(
    'ChangeTariffStatusView',
    lateScreen(() => import('./ChangeTariffStatusView').then((m) => m.ChangeTariffStatusView)),
    { titleKey: 'ViewTitles:ChangeTariffStatusView', headerBackVisible: false },
  ),
  screen(
    'TariffPlanDetailsView',
    lateScreen(() => import('./TariffPlanDetailsView').then((m) => m.TariffPlanDetailsView)),
    { titleKey: 'ViewTitles:ChangeTariffStatusView' },
  ),
];
