import type { ApiErrorBody } from '@/core/api';
import { lateScreen, screen } from '@/shell/navigation';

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
    EsimPeselCheckView: undefined;
    EsimPeselBlockedView: undefined;
    EsimPeselFailedView: undefined;
    EsimPeselValidatedView: undefined;
    ESimConfirmationView: undefined;
    GenerateESimView: undefined;
    EsimFileView: undefined;
    EsimInstallationManualView: { activationCode: string; pin: string };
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
  screen(
    'EsimOtpView',
    lateScreen(() => import('./proof/EsimOtpView').then((m) => m.EsimOtpView)),
    { titleKey: 'ViewTitles:EsimOtpView' },
  ),
  screen(
    'EsimPeselCheckView',
    lateScreen(() => import('./proof/EsimPeselCheckView').then((m) => m.EsimPeselCheckView)),
    { titleKey: 'ViewTitles:EsimPeselCheckView' },
  ),
  screen(
    'EsimPeselBlockedView',
    lateScreen(() => import('./proof/EsimPeselBlockedView').then((m) => m.EsimPeselBlockedView)),
    { titleKey: 'ViewTitles:EsimPeselBlockedView' },
  ),
  screen(
    'EsimPeselFailedView',
    lateScreen(() => import('./proof/EsimPeselFailedView').then((m) => m.EsimPeselFailedView)),
    { titleKey: 'ViewTitles:EsimPeselFailedView' },
  ),
  screen(
    'EsimPeselValidatedView',
    lateScreen(() => import('./proof/EsimPeselValidatedView').then((m) => m.EsimPeselValidatedView)),
    { titleKey: 'ViewTitles:EsimPeselValidatedView' },
  ),
  screen(
    'ESimConfirmationView',
    lateScreen(() => import('./order/ESimConfirmationView').then((m) => m.ESimConfirmationView)),
    { titleKey: 'ViewTitles:ESimConfirmationView' },
  ),
  screen(
    'GenerateESimView',
    lateScreen(() => import('./order/GenerateESimView').then((m) => m.GenerateESimView)),
    { titleKey: 'ViewTitles:GenerateESimView', headerBackVisible: false },
  ),
  screen(
    'EsimFileView',
    lateScreen(() => import('./delivery/EsimFileView').then((m) => m.EsimFileView)),
    { titleKey: 'ViewTitles:EsimFileView', headerBackVisible: false },
  ),
  screen(
    'EsimInstallationManualView',
    lateScreen(() =>
      import('./delivery/EsimInstallationManualView').then((m) => m.EsimInstallationManualView),
    ),
    { titleKey: 'ViewTitles:EsimInstallationManualView' },
  ),
];
