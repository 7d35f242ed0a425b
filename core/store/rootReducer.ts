import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';

import { agreementsNameReducer } from './agreementsNameSlice';
import { appInfoReducer } from './appInfoSlice';
import { authReducer } from './authSlice';
import { avatarReducer } from './avatarSlice';
import { biometricsReducer } from './biometricsSlice';
import { clearObjectsFromState } from './clearObjectsFromState';
import { contactsReducer } from './contactsSlice';
import { dashboardSectionsReducer, isDashboardSection } from './dashboardSectionsSlice';
import { ESimRegistrationReducer } from './eSimRegistrationSlice';
import { ESimReducer } from './eSimSlice';
import { financialDocumentReducer } from './financialDocumentsSlice';
import { forgotPasswordReducer } from './forgotPasswordSlice';
import { isInboxNotification, notificationReducer } from './notificationsSlice';
import { paymentReferenceReducer } from './paymentReferenceSlice';
import { persisted } from './persisted';
import { personalDataReducer } from './personalDataSlice';
import { productsReducer } from './productsSlice';
import { ratingAppReducer } from './ratingAppSlice';
import { registrationReducer } from './registrationSlice';
import { regulationsReducer } from './regulationsSlice';
import { resetRules } from './resetRules';
import { takeUpChoices, withChoices } from './screenStore';
import { ssoAuthorizationReducer } from './ssoAuthorizationSlice';
import type { StoreState } from './storeState';
import { tariffReducer } from './tariffsSlice';
import { trustedDevicesReducer } from './trustedDevicesSlice';
import { usageHistoryReducer } from './usageHistorySlice';
import { userReducer } from './userSlice';

type SliceReducers = { [Key in keyof StoreState]: Reducer<StoreState[Key]> };

/** A persisted reducer remembers what it has written, so each store needs its own. */
const createRootState = (): SliceReducers => ({
  auth: persisted(authReducer, {
    key: 'auth',
    except: [
      'loggedIn',
      'loggedID',
      'currentLoginContext',
      'isLoginFormWanted',
      'tokenData',
      'tempLogin',
      'tempPassword',
      'ssoLoginType',
    ],
  }),
  biometrics: persisted(biometricsReducer, {
    key: 'biometrics',
    except: ['biometricsAuthenticationState', 'ssoFormCredentials', 'biometricsApplicationTemporaryPin'],
  }),
  ssoAuthorization: persisted(ssoAuthorizationReducer, {
    key: 'sso-authorization',
    except: ['isAuthorizationNeeded', 'secret'],
  }),
  trustedDevices: trustedDevicesReducer,
  notifications: persisted(notificationReducer, {
    key: 'notifications',
    except: ['destinationScreenDeeplink', 'pendingNotification'],
    mergeLevels: 2,
    knows: { inbox: isInboxNotification, appOpeningNotification: isInboxNotification },
  }),
  products: productsReducer,
  user: userReducer,
  registration: registrationReducer,
  appInfo: persisted(appInfoReducer, { key: 'appInfo', only: ['deviceId'] }),
  paymentReference: paymentReferenceReducer,
  dashboardSections: persisted(dashboardSectionsReducer, {
    key: 'dashboardSections',
    mergeLevels: 2,
    knows: {
      visibleSections: isDashboardSection,
      inVisibleSections: isDashboardSection,
      element: isDashboardSection,
    },
  }),
  usageHistory: usageHistoryReducer,
  contacts: contactsReducer,
  forgotPassword: forgotPasswordReducer,
  financialDocuments: financialDocumentReducer,
  eSim: ESimReducer,
  esimRegistration: ESimRegistrationReducer,
  regulations: regulationsReducer,
  tariffs: tariffReducer,
  personalData: personalDataReducer,
  ratingApp: persisted(ratingAppReducer, { key: 'rating-app' }),
  avatar: persisted(avatarReducer, { key: 'avatar' }),
  agreementsName: persisted(agreementsNameReducer, { key: 'agreementsName' }),
});

/** A persisted slice that is reset keeps the library's mark: without it, it would never be stored again. */
function keepPersisted(before: StoreState, cleared: Partial<StoreState>) {
  const marks = Object.entries(before).flatMap(([key, slice]: [string, object]) =>
    !(key in cleared) && '_persist' in slice ? [[key, { _persist: slice._persist }]] : [],
  );
  return { ...cleared, ...Object.fromEntries(marks) } as StoreState;
}

export function createReducers() {
  const rootState = createRootState();
  const rootReducer = combineReducers(rootState);
  const appReducer = (state: StoreState | undefined, action: UnknownAction): StoreState => {
    if (state && takeUpChoices.match(action)) return withChoices(state, action.payload);
    const rule = resetRules.find(({ type }) => type === action.type);
    if (!state || !rule?.check(state, action)) return rootReducer(state, action);
    return rootReducer(keepPersisted(state, clearObjectsFromState(state, rule)), action);
  };
  return { rootState, rootReducer, appReducer };
}
