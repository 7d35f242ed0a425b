/*
 * Builds the table of profile screens and narrows it by two feature flags. Screens behind a
 * dynamic import get their code only when it is asked for, while the skeleton is imported directly
 * so that it is at hand before that. The hook filters the full table on use, which leaves the
 * table itself unchanged.
 */
import { useFeatureFlag } from '@/core/flags';
import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

import { ProfileSkeleton } from './menu/ProfileSkeleton';

declare module '@/shell/navigation/routes' {
  // Merged into the interface of the routes module, for the type checker alone; undefined means
  // that the route takes no parameters.
  interface AppRoutes {
    AccountView: undefined;
    DocumentsView: undefined;
    SettingsAccountView: undefined;
    SectionsMenuConfigurationView: undefined;
  }
}

const hidden = { headerShown: false };

/** The customer's profile, as an area of the menu. */
export const ProfileView = lateScreen(
  () => import('./menu/ProfileView').then((m) => m.ProfileView),
  ProfileSkeleton,
);

/** The customer's own area. The routes of its flows are declared beside their screens. */
export const profileGroup = [
  loadedScreen('AccountView', ProfileView, hidden),
  screen('PersonalDataGroup', () => import('./personal-data/PersonalDataGroup'), hidden),
  screen('SharingGroup', () => import('./sharing/SharingGroup'), hidden),
  screen('ManageNumbersGroup', () => import('./managed-numbers/ManageNumbersGroup'), hidden),
  screen('DocumentsView', () => import('./documents/DocumentsView')),
  screen('SettingsAccountView', () => import('./settings/SettingsAccountView'), {
    titleKey: 'ViewTitles:SettingsAccount',
  }),
  screen('SectionsMenuConfigurationView', () => import('./start-screen/SectionsMenuConfigurationView')),
  screen('ManageConsentsGroup', () => import('./consents/ManageConsentsGroup'), hidden),
  screen('ManageDiscountsGroup', () => import('./discounts/ManageDiscountsGroup'), hidden),
  screen('GreenInvoiceGroup', () => import('./e-invoice/GreenInvoiceGroup'), hidden),
];

/** Those that the operator has switched on. */
export function useProfileGroup() {
  // A flag that is false or not set keeps its screen out; other names pass untested. The names
  // compared must stay equal to those in the table, or a renamed screen would slip past its flag.
  const { showNumberSharing, showMsisdnManagement } = useFeatureFlag();
  return profileGroup.filter(
    ({ name }) =>
      (name !== 'SharingGroup' || showNumberSharing) &&
      (name !== 'ManageNumbersGroup' || showMsisdnManagement),
  );
}
