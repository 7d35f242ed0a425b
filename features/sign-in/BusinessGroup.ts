/*
 * Registers the extra steps of a business sign-in, each loaded through a dynamic import and titled
 * by a translation key. Every import picks a named export out of its module, so renaming a view
 * means changing it here, too. The customer code screen is a constant of its own as well as a
 * member of the group, which lets another group register the very same definition.
 */
import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    EPasswordSetupView: undefined;
    /**
     * The one route here with a parameter: whoever navigates to it must say how the change ended.
     */
    EPasswordResultView: { success: boolean };
    SSOZorvoCodeView: undefined;
    ZK5ChangeResultView: undefined;
    ZK4OtpVerificationView: undefined;
  }
}

/** A new customer code. The steps after sign-in lead here, too. */
export const zorvoCodeScreen = screen(
  'SSOZorvoCodeView',
  lateScreen(() => import('./business/SSOZorvoCodeView').then((m) => m.SSOZorvoCodeView)),
  { titleKey: 'SSOZorvoCodeView:SSOViewTitle' },
);

/** What a business customer may have to do before the operator lets them in. */
export const businessGroup = [
  screen(
    'EPasswordSetupView',
    lateScreen(() => import('./business/EPasswordSetupView').then((m) => m.EPasswordSetupView)),
    { titleKey: 'ViewTitles:EPasswordSetupView' },
  ),
  screen(
    'EPasswordResultView',
    lateScreen(() => import('./business/EPasswordResultView').then((m) => m.EPasswordResultView)),
    { titleKey: 'ViewTitles:EPasswordResultView' },
  ),
  screen(
    'ZK5ChangeResultView',
    lateScreen(() => import('./business/ZK5ChangeResultView').then((m) => m.ZK5ChangeResultView)),
    { titleKey: 'ViewTitles:ZK5ChangeResultView' },
  ),
  screen(
    'ZK4OtpVerificationView',
    lateScreen(() => import('./business/ZK4OtpVerificationView').then((m) => m.ZK4OtpVerificationView)),
    { titleKey: 'ViewTitles:ZK4OtpVerificationView' },
  ),
  zorvoCodeScreen,
];
