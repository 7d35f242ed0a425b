import type { ApiErrorBody } from '@/core/api';
import { lateScreen, screen } from '@/shell/navigation';
import { TodoView } from '@/shell/screens';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ESimErrorView: { error?: ApiErrorBody } | undefined;
    SelectEsimCardView: undefined;
    ReplaceEsimCardView: undefined;
    ReplaceEsimCardInfoView: undefined;
    SelectEsimDeviceView: undefined;
    EsimNotSupportedView: undefined;
    StartEsimExchangeView: undefined;
    EsimOtpView: undefined;
  }
}

const cardTitle = { titleKey: 'ViewTitles:SelectEsimCardView' };

/** The exchange of a card for an eSIM, step by step. */
export const esimGroup = [
  screen(
    'ESimErrorView',
    lateScreen(() => import('./failure/ESimErrorView').then((m) => m.ESimErrorView)),
    { ...cardTitle, headerBackVisible: false },
  ),
  screen(
    'SelectEsimCardView',
    lateScreen(() => import('./entry/SelectEsimCardView').then((m) => m.SelectEsimCardView)),
    cardTitle,
  ),
  screen(
    'ReplaceEsimCardView',
    lateScreen(() => import('./entry/ReplaceEsimCardView').then((m) => m.ReplaceEsimCardView)),
    cardTitle,
  ),
  screen(
    'ReplaceEsimCardInfoView',
    lateScreen(() => import('./entry/ReplaceEsimCardInfoView').then((m) => m.ReplaceEsimCardInfoView)),
    { titleKey: 'ViewTitles:ReplaceEsimCardInfoView' },
  ),
  screen(
    'SelectEsimDeviceView',
    lateScreen(() => import('./device/SelectEsimDeviceView').then((m) => m.SelectEsimDeviceView)),
    { titleKey: 'ViewTitles:SelectEsimDeviceView' },
  ),
  screen(
    'EsimNotSupportedView',
    lateScreen(() => import('./device/EsimNotSupportedView').then((m) => m.EsimNotSupportedView)),
    { titleKey: 'ViewTitles:EsimNotSupportedView' },
  ),
  screen(
    'StartEsimExchangeView',
    lateScreen(() => import('./device/StartEsimExchangeView').then((m) => m.StartEsimExchangeView)),
    { titleKey: 'ViewTitles:StartEsimExchangeView' },
  ),
  screen('EsimOtpView', TodoView, { titleKey: 'ViewTitles:EsimOtpView' }),
];
