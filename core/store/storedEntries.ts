import { isDashboardSection } from './dashboardSectionsSlice';
import { isInboxNotification } from './notificationsSlice';
import type { Entry } from './persisted';
import type { StoreState } from './storeState';

type Entries = { [Key in keyof StoreState]?: Entry<StoreState[Key]> };

/**
 * The slices that are stored on the phone. A sign-out spares them. Two things lie elsewhere: secrets
 * (`secureCredentials`), and messages that wait for the app (`NOTIFICATION_STORAGE_BACKGROUND`).
 */
export const storedEntries = {
  auth: {
    key: 'auth',
    fields: {
      loginMode: 'phone',
      showAccountBenefits: 'phone',
      showUserTypeSelection: 'phone',
      // The form opens as the last customer left it, with their login: most phones have one customer.
      ssoLoginSubtype: 'phone',
      currentCompanyContext: 'phone',
      loginCredentials: 'phone',
      // Goes with the PIN.
      currentPinOrBiometryContext: 'phone',
      loggedIn: 'memory',
      loggedID: 'memory',
      currentLoginContext: 'memory',
      isLoginFormWanted: 'memory',
      isCreateAccountSSO: 'memory',
      ssoLoginType: 'memory',
      tokenData: 'memory',
      tokenExpireDate: 'memory',
      tempLogin: 'memory',
      tempPassword: 'memory',
      sessionStartTime: 'memory',
    },
  },
  biometrics: {
    key: 'biometrics',
    fields: {
      // There is one PIN or finger on a phone. It opens the account of the customer who set it, and is offered to no other.
      userCredentialsSaved: 'phone',
      userCredentialsSavedBiometrics: 'phone',
      biometricsPinSaved: 'phone',
      biometricsSetupCompleted: 'phone',
      secureStoreAlias: 'phone',
      firstBiometricLoginSubtype: 'phone',
      biometricsOpenCodeOf: 'phone',
      // An offer that was declined is not made to the next customer, either.
      biometricsDisabled: 'phone',
      wasManuallyDisabled: 'phone',
      biometricsFibonacciValue: 'phone',
      showFibonacciBiometrics: 'phone',
      biometricsAuthenticationOption: 'phone',
      biometricsAuthenticationState: 'memory',
      biometricsApplicationTemporaryPin: 'memory',
      ssoFormCredentials: 'memory',
    },
  },
  notifications: {
    key: 'notifications',
    fields: {
      inbox: 'named',
      // Whose messages come: changes with the session, and stays until the next one.
      userAppId: 'named',
      registeredFor: 'named',
      permissionEnabled: 'phone',
      deviceIdSaved: 'phone',
      notificationFibonacciValue: 'phone',
      showFibonacciNotifications: 'phone',
      destinationScreenDeeplink: 'memory',
      appOpeningNotification: 'memory',
      pendingNotification: 'memory',
      pendingNotificationClickEvent: 'memory',
    },
    mergeLevels: 2,
    knows: { inbox: isInboxNotification },
  },
  appInfo: {
    key: 'appInfo',
    fields: {
      deviceId: 'phone',
      version: 'memory',
      buildNumber: 'memory',
      hasHuaweiServices: 'memory',
      appBackgroundTimestamp: 'memory',
    },
  },
  dashboardSections: {
    key: 'dashboardSections',
    fields: { visibleSections: 'phone', inVisibleSections: 'phone', element: 'memory' },
    mergeLevels: 2,
    knows: { visibleSections: isDashboardSection, inVisibleSections: isDashboardSection },
  },
  ratingApp: { key: 'rating-app', fields: { isRatingApp: 'phone', entryCount: 'phone' } },
  avatar: { key: 'avatar', fields: { selectedAvatars: 'named' } },
  agreementsName: { key: 'agreementsName', fields: { names: 'named' } },
} satisfies Entries;
