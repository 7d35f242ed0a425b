import { screen } from '@/shell/navigation';

import type { TopUp, TopUpRequest } from '../api/topUps';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TopUpsView: undefined;
    /** Leaves the picked number in the store. */
    ContactsListView: undefined;
    TopUpOtpView: { /** The number whose bill pays. */ payer: string; order: TopUpRequest };
    TopUpResultView: { result: boolean; msisdn: string; /** Of the first monthly top-up. */ date?: string };
    TopUpHistoryView: undefined;
    ActiveTopUpView: { topUp: TopUp };
    TopUpDeactivationResultView: { success: boolean };
  }
}

const options = { titleKey: 'ViewTitles:TopUpsView' };

/** Top-ups that go on the bill of another number. */
export const topUpScreens = [
  screen('TopUpsView', () => import('./screens/TopUpsView'), options),
  screen('ContactsListView', () => import('./screens/ContactsListView'), {
    titleKey: 'ViewTitles:ContactsListView',
  }),
  screen('TopUpOtpView', () => import('./screens/TopUpOtpView'), options),
  screen('TopUpResultView', () => import('./screens/TopUpResultView'), options),
  screen('TopUpHistoryView', () => import('./screens/TopUpHistoryView'), {
    titleKey: 'ViewTitles:TopUpHistory',
  }),
  screen('ActiveTopUpView', () => import('./screens/ActiveTopUpView'), options),
  screen('TopUpDeactivationResultView', () => import('./screens/TopUpDeactivationResultView'), options),
];
