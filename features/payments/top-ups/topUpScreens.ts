import { lateScreen, screen } from '@/shell/navigation';

import type { TopUp, TopUpRequest } from '../api/topUps';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TopUpsView: undefined;
    /** Leaves the picked number in the store. */
    ContactsListView: undefined;
    TopUpOtpView: Omit<TopUpRequest, 'otp'>;
    TopUpResultView: { result: boolean; msisdn: string; /** Of the first monthly top-up. */ date?: string };
    TopUpHistoryView: undefined;
    ActiveTopUpView: { topUp: TopUp };
    TopUpDeactivationResultView: { success: boolean };
  }
}

const options = { titleKey: 'ViewTitles:TopUpsView' };

/** Top-ups that go on the bill of another number. */
export const topUpScreens = [
  screen(
    'TopUpsView',
    lateScreen(() => import('./screens/TopUpsView').then((m) => m.TopUpsView)),
    options,
  ),
  screen(
    'ContactsListView',
    lateScreen(() => import('./screens/ContactsListView').then((m) => m.ContactsListView)),
    { titleKey: 'ViewTitles:ContactsListView' },
  ),
  screen(
    'TopUpOtpView',
    lateScreen(() => import('./screens/TopUpOtpView').then((m) => m.TopUpOtpView)),
    options,
  ),
  screen(
    'TopUpResultView',
    lateScreen(() => import('./screens/TopUpResultView').then((m) => m.TopUpResultView)),
    options,
  ),
  screen(
    'TopUpHistoryView',
    lateScreen(() => import('./screens/TopUpHistoryView').then((m) => m.TopUpHistoryView)),
    { titleKey: 'ViewTitles:TopUpHistory' },
  ),
  screen(
    'ActiveTopUpView',
    lateScreen(() => import('./screens/ActiveTopUpView').then((m) => m.ActiveTopUpView)),
    options,
  ),
  screen(
    'TopUpDeactivationResultView',
    lateScreen(() =>
      import('./screens/TopUpDeactivationResultView').then((m) => m.TopUpDeactivationResultView),
    ),
    options,
  ),
];
