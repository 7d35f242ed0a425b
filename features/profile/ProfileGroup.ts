import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    AccountView: undefined;
    DocumentsView: undefined;
    /** Of one type, or all. */
    ManageConsentsGroup: { type?: string } | undefined;
    PersonalDataGroup: undefined;
    SettingsAccountView: undefined;
    SectionsMenuConfigurationView: undefined;
  }
}

/** The customer's profile, as an area of the menu. */
export const ProfileView = lateScreen(() => import('./menu/ProfileView').then((m) => m.ProfileView));

/** The customer's own area: data, consents, documents and settings. */
export const profileGroup = [
  screen('AccountView', ProfileView, { headerShown: false }),
  screen(
    'DocumentsView',
    lateScreen(() => import('./menu/documents/DocumentsView').then((m) => m.DocumentsView)),
    { titleKey: 'ViewTitles:DocumentsView' },
  ),
  screen(
    'ManageConsentsGroup',
    lateScreen(() => import('./consents/ManageConsentsGroup').then((m) => m.ManageConsentsGroup)),
    { headerShown: false },
  ),
  screen(
    'PersonalDataGroup',
    lateScreen(() => import('./personal-data/PersonalDataGroup').then((m) => m.PersonalDataGroup)),
    { headerShown: false },
  ),
  screen(
    'SettingsAccountView',
    lateScreen(() => import('./menu/settings/SettingsAccountView').then((m) => m.SettingsAccountView)),
    { titleKey: 'ViewTitles:SettingsAccount' },
  ),
  screen(
    'SectionsMenuConfigurationView',
    lateScreen(() =>
      import('./menu/sections/SectionsMenuConfigurationView').then((m) => m.SectionsMenuConfigurationView),
    ),
    { titleKey: 'ViewTitles:SectionsMenuConfigurationView' },
  ),
];
