/*
 * Declares the eSIM screens twice over: as types, so that navigation knows the params of each
 * route, and as the list `esimGroup`, which ties the route names to their code. The views are
 * given as import functions, so their modules are loaded when these are called. The registration
 * screens come from their own group and are added at the end. A new screen needs an entry in both
 * places.
 */
import type { ApiErrorBody } from '@/core/api';
import { screen } from '@/shell/navigation';

import { simRegistrationGroup } from './registration/SimRegistrationGroup';

/**
 * Both screens that follow an order take this, and both may also be opened without it.
 */
interface JustOrdered {
  /** The number of the card that was in use before the order, which may not have been taken. */
  cardBefore?: string;
}

/**
 * This merges into the AppRoutes of the shell instead of replacing it, so the names must not clash
 * with routes declared elsewhere with other params.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ESimErrorView: { error?: ApiErrorBody } | undefined;
    SelectEsimCardView: undefined;
    ReplaceEsimCardView: undefined;
    ReplaceEsimCardInfoView: undefined;
    /** Whoever returns to an exchange goes on to the card from there. */
    SelectEsimDeviceView: { isReturn: true } | undefined;
    EsimNotSupportedView: undefined;
    StartEsimExchangeView: undefined;
    EsimOtpView: undefined;
    EsimPeselCheckView: undefined;
    EsimPeselBlockedView: undefined;
    EsimPeselFailedView: undefined;
    EsimPeselValidatedView: undefined;
    ESimConfirmationView: undefined;
    GenerateESimView: JustOrdered | undefined;
    EsimFileView: JustOrdered | undefined;
    /**
     * Unlike the routes above that allow undefined, this one needs a params object, though both of
     * its fields may be left out.
     */
    EsimInstallationManualView: { activationCode?: string; pin?: string };
  }
}

/**
 * Three screens share this title: the choice of a card, its replacement and the error view. `as
 * const` keeps the key a literal type instead of widening it to string.
 */
const cardTitle = { titleKey: 'ViewTitles:SelectEsimCardView' } as const;

/** The exchange of a card for an eSIM, step by step, and the registration of new cards. */
export const esimGroup = [
  screen('ESimErrorView', () => import('./failure/ESimErrorView'), {
    ...cardTitle,
    headerBackVisible: false,
  }),
  screen('SelectEsimCardView', () => import('./entry/SelectEsimCardView'), cardTitle),
  screen('ReplaceEsimCardView', () => import('./entry/ReplaceEsimCardView'), {
    ...cardTitle,
    results: ['ESimErrorView'],
  }),
  screen('ReplaceEsimCardInfoView', () => import('./entry/ReplaceEsimCardInfoView')),
  screen('SelectEsimDeviceView', () => import('./device/SelectEsimDeviceView')),
  screen('EsimNotSupportedView', () => import('./device/EsimNotSupportedView')),
  screen('StartEsimExchangeView', () => import('./device/StartEsimExchangeView')),
  screen('EsimOtpView', () => import('./proof/EsimOtpView'), { results: ['ESimErrorView'] }),
  screen('EsimPeselCheckView', () => import('./proof/EsimPeselCheckView'), {
    results: ['EsimPeselBlockedView', 'EsimPeselFailedView', 'EsimPeselValidatedView', 'ESimErrorView'],
  }),
  screen('EsimPeselBlockedView', () => import('./proof/EsimPeselBlockedView')),
  screen('EsimPeselFailedView', () => import('./proof/EsimPeselFailedView')),
  screen('EsimPeselValidatedView', () => import('./proof/EsimPeselValidatedView')),
  screen('ESimConfirmationView', () => import('./order/ESimConfirmationView'), {
    results: ['GenerateESimView', 'ESimErrorView'],
  }),
  screen('GenerateESimView', () => import('./order/GenerateESimView'), {
    results: ['EsimFileView', 'ESimErrorView'],
    headerBackVisible: false,
  }),
  screen('EsimFileView', () => import('./delivery/EsimFileView'), {
    headerBackVisible: false,
  }),
  screen('EsimInstallationManualView', () => import('./delivery/EsimInstallationManualView')),
  ...simRegistrationGroup,
];
