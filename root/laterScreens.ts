import { screen } from '@/shell/navigation';
import { TodoView } from '@/shell/screens';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    AvailableTariffPlansView: undefined;
    LeadFormView: { leadId?: string; formType: string };
    LeadSelectOfferView: { leadId: string; skipSelectContact?: boolean };
    SevraboxSetupGroup: { sevraBoxAvailable: boolean };
    TariffPlanView: undefined;
  }
}

const todo = { titleKey: 'TodoView:Title' };

/** Screens that are still to come, under the names by which others already open them. */
export const laterScreens = [
  screen('LeadSelectOfferView', TodoView, todo),
  screen('SevraboxSetupGroup', TodoView, todo),
  screen('AvailableTariffPlansView', TodoView, todo),
  screen('LeadFormView', TodoView, todo),
  screen('TariffPlanView', TodoView, todo),
];
