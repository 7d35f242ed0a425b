import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** `leadId` says where the customer comes from, and so which form opens. */
    LeadSelectOfferView: { leadId: string; skipSelectContact?: boolean };
    /** `formType` says what the customer asks about. */
    LeadSelectContactView: { leadId: string; formType: string };
    LeadFormView: { leadId?: string; formType: string };
    LeadResultView: { isSuccess: boolean; description?: string };
  }
}

const options = { titleKey: 'ViewTitles:LeadView' };

/** Asking for a call with an offer. */
export const leadGroup = [
  screen(
    'LeadSelectOfferView',
    lateScreen(() => import('./LeadSelectOfferView').then((m) => m.LeadSelectOfferView)),
    options,
  ),
  screen(
    'LeadSelectContactView',
    lateScreen(() => import('./LeadSelectContactView').then((m) => m.LeadSelectContactView)),
    options,
  ),
  screen(
    'LeadFormView',
    lateScreen(() => import('./LeadFormView').then((m) => m.LeadFormView)),
    options,
  ),
  screen(
    'LeadResultView',
    lateScreen(() => import('./LeadResultView').then((m) => m.LeadResultView)),
    options,
  ),
];
