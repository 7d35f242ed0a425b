import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SevraboxSetupGroup: undefined;
    InitialSevraBox: undefined;
    PresentationServicesView: undefined;
    ConfirmPresentationDataView: undefined;
    WithdrawSevraBoxConsentView: undefined;
    ClausePresentationView: undefined;
    PresentationServiceResultView: undefined;
  }
}

/** A customer links a pay-TV account, or takes the consent back. */
export const payTvGroup = [
  screen('SevraboxSetupGroup', () => import('./SevraboxSetupGroup'), { headerShown: false }),
];
