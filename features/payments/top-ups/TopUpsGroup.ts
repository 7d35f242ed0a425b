/*
 * Registers the top-up screens and adds their params to the app's route types. The views are
 * passed as import functions, so a view's module loads when its function is called and not
 * together with this list. A route's name has to be the same in the type and in the list.
 */
import { screen } from '@/shell/navigation';

import type { TopUp, TopUpRequest } from './api';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    TopUpsView: undefined;
    /** Leaves the picked number in the store. */
    ContactsListView: undefined;
    /**
     * `TopUpRequest` has no field for the payer, so the number travels beside the order.
     */
    TopUpOtpView: { /** The number whose bill pays. */ payer: string; order: TopUpRequest };
    TopUpResultView: { result: boolean; msisdn: string; /** Of the first monthly top-up. */ date?: string };
    TopUpHistoryView: undefined;
    /**
     * The whole record is passed on, so showing it takes no second request.
     */
    ActiveTopUpView: { topUp: TopUp };
    TopUpDeactivationResultView: { success: boolean };
  }
}

const options = { titleKey: 'ViewTitles:TopUpsView' } as const;

/** Top-ups that go on the bill of another number. */
export const topUpsGroup = [
  screen('TopUpsView', () => import('./TopUpsView'), { ...options, results: ['TopUpResultView'] }),
  screen('ContactsListView', () => import('./ContactsListView')),
  screen('TopUpOtpView', () => import('./TopUpOtpView'), { ...options, results: ['TopUpResultView'] }),
  screen('TopUpResultView', () => import('./TopUpResultView'), options),
  screen('TopUpHistoryView', () => import('./TopUpHistoryView'), {
    titleKey: 'ViewTitles:TopUpHistory',
  }),
  screen('ActiveTopUpView', () => import('./ActiveTopUpView'), {
    ...options,
    results: ['TopUpDeactivationResultView'],
  }),
  screen('TopUpDeactivationResultView', () => import('./TopUpDeactivationResultView'), options),
];
