import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    EPasswordSetupView: undefined;
    EPasswordResultView: { success: boolean };
    SSOZorvoCodeView: undefined;
    ZK5ChangeResultView: undefined;
    ZK4OtpVerificationView: undefined;
  }
}

/** A new customer code. The steps after sign-in lead here, too. */
export const zorvoCodeScreen = screen('SSOZorvoCodeView', () => import('./SSOZorvoCodeView'), {
  results: ['ZK5ChangeResultView', 'SuccessSSOView', 'UnSuccessfulSSOView'],
  titleKey: 'SSOZorvoCodeView:SSOViewTitle',
});

/** What a business customer may have to do before the operator lets them in. */
export const businessGroup = [
  screen('EPasswordSetupView', () => import('./EPasswordSetupView'), { results: ['EPasswordResultView'] }),
  screen('EPasswordResultView', () => import('./EPasswordResultView')),
  screen('ZK5ChangeResultView', () => import('./ZK5ChangeResultView')),
  screen('ZK4OtpVerificationView', () => import('./ZK4OtpVerificationView')),
  zorvoCodeScreen,
];
