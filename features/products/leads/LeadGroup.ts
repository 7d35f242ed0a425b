import { screen } from '@/shell/navigation';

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

const options = { titleKey: 'ViewTitles:LeadView' } as const;

/** Asking for a call with an offer. */
export const leadGroup = [
  screen('LeadSelectOfferView', () => import('./LeadSelectOfferView'), options),
  screen('LeadSelectContactView', () => import('./LeadSelectContactView'), options),
  screen('LeadFormView', () => import('./LeadFormView'), { ...options, results: ['LeadResultView'] }),
  screen('LeadResultView', () => import('./LeadResultView'), options),
];
