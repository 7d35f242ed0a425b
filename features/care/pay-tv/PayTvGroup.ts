import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** Without an account to link, the flow offers to take the consent back. */
    SevraboxSetupGroup: { sevraBoxAvailable: boolean };
    PresentationServicesView: undefined;
    ConfirmPresentationDataView: undefined;
    WithdrawSevraBoxConsentView: undefined;
    ClausePresentationView: undefined;
    PresentationServiceResultView: undefined;
  }
}

/** A customer links a pay-TV account. */
export const payTvGroup = [
  screen('SevraboxSetupGroup', () => import('./SevraboxSetupGroup'), { headerShown: false }),
];
