/*
 * Registers the group as a screen whose component is imported on demand and which shows no header
 * of its own, and adds the group's route names to the app's route types.
 */
import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ManageNumbersGroup: { source: 'SharingFlow' } | undefined;
    ManageNumbersView: undefined;
    ManageNumberView: undefined;
    SharedNumberView: undefined;
    ManageNumberResult: undefined;
    SharedNumberResult: undefined;
    ManageSharedNumberCancelResult: undefined;
  }
}

/** The numbers that customers look after for each other. */
export const managedNumbersScreens = [
  screen('ManageNumbersGroup', () => import('./ManageNumbersGroup'), { headerShown: false }),
];
