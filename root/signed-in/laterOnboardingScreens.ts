import { screen } from '@/shell/navigation';
import { TodoView } from '@/shell/screens';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SelectSSOServicesView: undefined;
    AuthorizationSSOView: undefined;
    AddSSOInstallmentsView: undefined;
    ErrorSSoInstallmentView: undefined;
    OtpSelectorView: undefined;
    OtpSSOView: undefined;
    /**
     * The onboarding table passes BLOCKED or NOT_CHANGED, depending on which substate of the
     * machine is active.
     */
    UnSuccessfulSSOView: { status: 'BLOCKED' | 'NOT_CHANGED' };
    SuccessSSOView: undefined;
  }
}

const todo = { titleKey: 'TodoView:Title' };

/** Steps that are still to come: tying numbers to the account. */
export const laterOnboardingScreens = [
  screen('SelectSSOServicesView', TodoView, todo),
  screen('AuthorizationSSOView', TodoView, todo),
  screen('AddSSOInstallmentsView', TodoView, todo),
  screen('ErrorSSoInstallmentView', TodoView, todo),
  screen('OtpSelectorView', TodoView, todo),
  screen('OtpSSOView', TodoView, todo),
  screen('UnSuccessfulSSOView', TodoView, todo),
  screen('SuccessSSOView', TodoView, todo),
];
