/*
 * Holds the vocabulary that the onboarding states share: context, events, actions, guards and the
 * one actor. State configs are built from onboardingSetup, so the names they use are checked
 * against this list. Conditions enter by one event and are then only read by guards, while the
 * other actions record what the customer chooses on the way. The actor and the Android guard have
 * defaults that lead to the home screen unless provide() replaces them.
 */
import { assign, fromPromise, setup } from 'xstate';

import type { SsoContactData } from '@/core/api';
import { AuthorizationServiceType, SsoAuthorizationType, SSoInstallmentsVerifyMethod } from '@/core/store';

/** What a flow has to go through, said before it starts. */
interface SetupConditions {
  isRegulationsAcceptationRequired: boolean;
  isBiometricsProcessRequired: boolean;
  isSSOAuthorizationProcessRequired: boolean;
  isTrustedDeviceProcessRequired: boolean;
  /** A single step started from inside the app: it ends where it began, not on the home screen. */
  exitProcessOnSuccess: boolean;
  /**
   * May be left out; keepConditions then clears the one from an earlier load.
   */
  initialAuthorizationMsisdn?: string;
}

export interface LoadSetupConditionsEvent extends SetupConditions {
  type: 'LoadSetupConditions';
  isOneTimeOtp: boolean;
}

/** Tells a flow what it has to go through: what is not named is not required. */
export const loadConditions = (
  required: Partial<Omit<LoadSetupConditionsEvent, 'type'>> = {},
): LoadSetupConditionsEvent => ({
  type: 'LoadSetupConditions',
  isRegulationsAcceptationRequired: false,
  isBiometricsProcessRequired: false,
  isSSOAuthorizationProcessRequired: false,
  isTrustedDeviceProcessRequired: false,
  exitProcessOnSuccess: false,
  isOneTimeOtp: false,
  ...required,
});

/** How the customer names an instalment agreement: by its first invoice or by the bill account. The other is empty. */
export interface SsoInstallmentsFormData {
  installmentId: string;
  accountId: string;
  personalId: string;
}

export interface OnboardingMachineContext extends SetupConditions {
  /**
   * Must match the form the customer is on: BACK from the one-time code and the end of OtpProcess
   * both choose their target by it.
   */
  ssoAuthorizationType: SsoAuthorizationType;
  /**
   * Set when SelectSSOServicesView is left by MSISDN or Installments. It decides whether BACK from
   * the one-time code leads to that choice or to a number form.
   */
  authorizationServiceType: AuthorizationServiceType;
  ssoInstallmentsVerifyMethod: SSoInstallmentsVerifyMethod;
  ssoInstallmentsFormData?: SsoInstallmentsFormData;
  ssoContactDataResponse?: SsoContactData;
  /**
   * Set by the reply in VerificationRequired: multiple enters OtpProcess at its selector, single
   * goes straight to the code's entry.
   */
  ssoVerificationMode: 'multiple' | 'single';
  /**
   * Turned on by one reply alone and cleared whenever a new number is sent for verification.
   */
  isOneTimeOtp: boolean;
  zk5: string;
}

/**
 * PESEL here agrees with what SelectSSOServicesView sets on entry. All conditions are off, so a
 * flow initialised without any goes straight to VerifyNotifications.
 */
export const initialOnboardingContext: OnboardingMachineContext = {
  isRegulationsAcceptationRequired: false,
  isBiometricsProcessRequired: false,
  isSSOAuthorizationProcessRequired: false,
  isTrustedDeviceProcessRequired: false,
  exitProcessOnSuccess: false,
  initialAuthorizationMsisdn: undefined,
  ssoAuthorizationType: SsoAuthorizationType.PESEL,
  authorizationServiceType: AuthorizationServiceType.MSISDN,
  ssoInstallmentsVerifyMethod: SSoInstallmentsVerifyMethod.INSTALLMENT,
  ssoVerificationMode: 'multiple',
  isOneTimeOtp: false,
  zk5: '',
};

/**
 * Events that carry nothing, so a screen may send them by name alone.
 */
type PlainEvent =
  | 'Initialize'
  | 'DataLoadFailed'
  | 'Next'
  | 'BACK'
  | 'Exit'
  | 'Success'
  | 'Error'
  | 'Skip'
  | 'Complete'
  | 'Restart'
  | 'Dismiss'
  | 'ConfigurePin'
  | 'ConfigureBiometrics'
  | 'InitialPinSet'
  | 'SetupSuccess'
  | 'MSISDN'
  | 'Installments'
  | 'InfoView'
  | 'MissingEmail'
  | 'VerifyMsisdn'
  | 'SwitchToZK5'
  | 'SwitchToRemindZK5'
  | 'RequireAdditionalVerification'
  | 'ErrorWithAlert'
  | 'MultipleVerificationMethodsEnabled'
  | 'SingleVerificationMethodEnabled'
  | 'SingleVerificationWithOneTimeOtpMethodEnabled'
  | 'ZK5NotChanged'
  | 'CHAT'
  | 'InitializeTrustedDeviceProcess'
  | 'InitializeNewDeviceProcess'
  | 'InitializeTwoStepProcess'
  | 'SendOtp'
  | 'OtpVerificationRequired';

/**
 * The ones with data each have a keep action that copies it into the context.
 */
export type OnboardingEvent =
  | { type: PlainEvent }
  | LoadSetupConditionsEvent
  | { type: 'SetInstallmentsVerifyMethod'; ssoInstallmentsVerifyMethod: SSoInstallmentsVerifyMethod }
  | { type: 'SetInstallmentsData'; ssoInstallmentsFormData: SsoInstallmentsFormData }
  | { type: 'SetSsoContactDataResponse'; ssoContactDataResponse: SsoContactData }
  | { type: 'SetInitialCode'; zk5: string };

export const onboardingSetup = setup({
  types: { context: {} as OnboardingMachineContext, events: {} as OnboardingEvent },
  actors: {
    /** Resolves when the customer is to be asked about notifications now. */
    verifyShowNotificationView: fromPromise<void>(() => Promise.reject(new Error('No one to ask'))),
  },
  actions: {
    keepConditions: assign(({ event }) => {
      // Narrows the type before the fields are read; an empty object leaves the context as it is.
      if (event.type !== 'LoadSetupConditions') return {};
      // The event's type is no part of the context, and isOneTimeOtp is left to verifyWith.
      const { type: _type, isOneTimeOtp: _isOneTimeOtp, ...conditions } = event;
      // assign merges, so a field missing from the event would keep its old value. The undefined
      // stands first so that a number given in the event overrides it.
      return { initialAuthorizationMsisdn: undefined, ...conditions };
    }),
    keepInstallmentsVerifyMethod: assign(({ event }) =>
      event.type === 'SetInstallmentsVerifyMethod'
        ? { ssoInstallmentsVerifyMethod: event.ssoInstallmentsVerifyMethod }
        : {},
    ),
    keepInstallmentsData: assign(({ event }) =>
      event.type === 'SetInstallmentsData' ? { ssoInstallmentsFormData: event.ssoInstallmentsFormData } : {},
    ),
    keepContactData: assign(({ event }) =>
      event.type === 'SetSsoContactDataResponse'
        ? { ssoContactDataResponse: event.ssoContactDataResponse }
        : {},
    ),
    keepInitialCode: assign(({ event }) => (event.type === 'SetInitialCode' ? { zk5: event.zk5 } : {})),
    authorizeWith: assign((_, ssoAuthorizationType: SsoAuthorizationType) => ({ ssoAuthorizationType })),
    verifyWith: assign(
      (_, change: Partial<Pick<OnboardingMachineContext, 'ssoVerificationMode' | 'isOneTimeOtp'>>) => change,
    ),
  },
  guards: {
    // The four conditions are not cleared when their process is done: requireBiometricsProcess
    // still passes after the PIN is set. A process must therefore lead only to later ones, or it
    // would run again.
    requireRegulations: ({ context }) => context.isRegulationsAcceptationRequired,
    requireBiometricsProcess: ({ context }) => context.isBiometricsProcessRequired,
    requireSSOAuthorizationProcess: ({ context }) => context.isSSOAuthorizationProcessRequired,
    requireTrustedDeviceProcess: ({ context }) => context.isTrustedDeviceProcessRequired,
    // The number and device processes ask this first, but the PIN asks it after both of them. With
    // a PIN, numbers and this flag all set, the PIN still leads to the numbers, and only their end
    // leads to ExitProcess.
    shouldExitProcessImmediately: ({ context }) => context.exitProcessOnSuccess,
    // ZK5 has no guard of its own: it is what remains when this one and the next both fail.
    isPeselAuthorization: ({ context }) => context.ssoAuthorizationType === SsoAuthorizationType.PESEL,
    isPukAuthorization: ({ context }) => context.ssoAuthorizationType === SsoAuthorizationType.PUK,
    isMsisdnAuthorizationServiceType: ({ context }) =>
      context.authorizationServiceType === AuthorizationServiceType.MSISDN,
    isInstallmentsAuthorizationServiceType: ({ context }) =>
      context.authorizationServiceType === AuthorizationServiceType.INSTALLMENTS,
    /** Told from outside: the device's version and the permission. */
    isAndroid13OrAboveOrNotificationsDisabled: () => false,
  },
});
