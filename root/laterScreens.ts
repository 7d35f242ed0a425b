import { screen } from '@/shell/navigation';
import { TodoView } from '@/shell/screens';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SevraboxSetupGroup: { sevraBoxAvailable: boolean };
  }
}

const todo = { titleKey: 'TodoView:Title' };

/** Screens that are still to come, under the names by which others already open them. */
export const laterScreens = [screen('SevraboxSetupGroup', TodoView, todo)];
