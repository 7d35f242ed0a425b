import { screen } from '@/shell/navigation';
import { TodoView } from '@/shell/screens';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    LeadFormView: { leadId?: string; formType: string };
    LeadSelectOfferView: { leadId: string; skipSelectContact?: boolean };
    SevraboxSetupGroup: { sevraBoxAvailable: boolean };
  }
}

const todo = { titleKey: 'TodoView:Title' };

/** Screens that are still to come, under the names by which others already open them. */
export const laterScreens = [
  screen('LeadSelectOfferView', TodoView, todo),
  screen('SevraboxSetupGroup', TodoView, todo),
  screen('LeadFormView', TodoView, todo),
];
