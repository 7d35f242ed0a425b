import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

import type { ChosenConsent } from './consents/consentsMachine';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    AccountView: undefined;
    DocumentsView: undefined;
    /** All consents, those that earn a number's discount, or a single one. */
    ManageConsentsGroup: { discountOf?: string; chosen?: ChosenConsent } | undefined;
    PersonalDataGroup: { shows: 'emails' | 'addresses' } | undefined;
    SettingsAccountView: undefined;
    SectionsMenuConfigurationView: undefined;
  }
}

/** The customer's profile, as an area of the menu. */
export const ProfileView = lateScreen(() => import('./menu/ProfileView').then((m) => m.ProfileView));

/** The customer's own area: data, consents, documents and settings. */
export const profileGroup = [
  loadedScreen('AccountView', ProfileView, { headerShown: false }),
  screen('DocumentsView', () => import('./menu/documents/DocumentsView'), {
    titleKey: 'ViewTitles:DocumentsView',
  }),
  screen('ManageConsentsGroup', () => import('./consents/ManageConsentsGroup'), { headerShown: false }),
  screen('PersonalDataGroup', () => import('./personal-data/PersonalDataGroup'), { headerShown: false }),
  screen('SettingsAccountView', () => import('./menu/settings/SettingsAccountView'), {
    titleKey: 'ViewTitles:SettingsAccount',
  }),
  screen('SectionsMenuConfigurationView', () => import('./menu/sections/SectionsMenuConfigurationView'), {
    titleKey: 'ViewTitles:SectionsMenuConfigurationView',
  }),
];
