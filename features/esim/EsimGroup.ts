import type { ApiErrorBody } from '@/core/api';
import { screen } from '@/shell/navigation';

import { simRegistrationGroup } from './registration/SimRegistrationGroup';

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
    EsimInstallationManualView: { activationCode?: string; pin?: string };
  }
}

const cardTitle = { titleKey: 'ViewTitles:SelectEsimCardView' };

/** The exchange of a card for an eSIM, step by step, and the registration of new cards. */
export const esimGroup = [
  screen('ESimErrorView', () => import('./failure/ESimErrorView'), {
    ...cardTitle,
    headerBackVisible: false,
  }),
  screen('SelectEsimCardView', () => import('./entry/SelectEsimCardView'), cardTitle),
  screen('ReplaceEsimCardView', () => import('./entry/ReplaceEsimCardView'), cardTitle),
  screen('ReplaceEsimCardInfoView', () => import('./entry/ReplaceEsimCardInfoView'), {
    titleKey: 'ViewTitles:ReplaceEsimCardInfoView',
  }),
  screen('SelectEsimDeviceView', () => import('./device/SelectEsimDeviceView'), {
    titleKey: 'ViewTitles:SelectEsimDeviceView',
  }),
  screen('EsimNotSupportedView', () => import('./device/EsimNotSupportedView'), {
    titleKey: 'ViewTitles:EsimNotSupportedView',
  }),
  screen('StartEsimExchangeView', () => import('./device/StartEsimExchangeView'), {
    titleKey: 'ViewTitles:StartEsimExchangeView',
  }),
  screen('EsimOtpView', () => import('./proof/EsimOtpView'), { titleKey: 'ViewTitles:EsimOtpView' }),
  screen('EsimPeselCheckView', () => import('./proof/EsimPeselCheckView'), {
    titleKey: 'ViewTitles:EsimPeselCheckView',
  }),
  screen('EsimPeselBlockedView', () => import('./proof/EsimPeselBlockedView'), {
    titleKey: 'ViewTitles:EsimPeselBlockedView',
  }),
  screen('EsimPeselFailedView', () => import('./proof/EsimPeselFailedView'), {
    titleKey: 'ViewTitles:EsimPeselFailedView',
  }),
  screen('EsimPeselValidatedView', () => import('./proof/EsimPeselValidatedView'), {
    titleKey: 'ViewTitles:EsimPeselValidatedView',
  }),
  screen('ESimConfirmationView', () => import('./order/ESimConfirmationView'), {
    titleKey: 'ViewTitles:ESimConfirmationView',
  }),
  screen('GenerateESimView', () => import('./order/GenerateESimView'), {
    titleKey: 'ViewTitles:GenerateESimView',
    headerBackVisible: false,
  }),
  screen('EsimFileView', () => import('./delivery/EsimFileView'), {
    titleKey: 'ViewTitles:EsimFileView',
    headerBackVisible: false,
  }),
  screen('EsimInstallationManualView', () => import('./delivery/EsimInstallationManualView'), {
    titleKey: 'ViewTitles:EsimInstallationManualView',
  }),
  ...simRegistrationGroup,
];
