/*
 * Registers the sharing flow as one screen, loaded through an import function and shown without a
 * header. The steps inside it have route names of their own, and no route takes parameters.
 */
import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SharingGroup: undefined;
    ShareInformationView: undefined;
    SelectSharingMsisdnView: undefined;
    ShareNumberForView: undefined;
    WriteNumberView: undefined;
    ShareDataScopeView: undefined;
    ShareOtpView: undefined;
    ShareResultView: undefined;
    ManageSharedNumberView: undefined;
  }
}

/** A customer lets somebody else look after a number. */
export const sharingScreens = [
  screen('SharingGroup', () => import('./SharingGroup'), { headerShown: false }),
];
