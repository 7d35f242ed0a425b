/*
 * Builds the reducers of a store: one for each key listed in `createRootState`, joined by
 * `combineReducers`, and `appReducer` around them. An action meets three steps in a fixed order.
 * Choices taken up from a screen are written straight into the state; an action with a matching
 * reset rule first has some keys cleared; and everything else goes to the slices as it is. Keys
 * wrapped in `persisted` take their storage settings from `storedEntries`, which also feeds the
 * list of keys that a logout leaves alone.
 */
import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';

import { agreementsNameReducer } from './agreementsNameSlice';
import { appInfoReducer } from './appInfoSlice';
import { authReducer } from './authSlice';
import { avatarReducer } from './avatarSlice';
import { biometricsReducer } from './biometricsSlice';
import { clearObjectsFromState } from './clearObjectsFromState';
import { contactsReducer } from './contactsSlice';
import { dashboardSectionsReducer } from './dashboardSectionsSlice';
import { ESimRegistrationReducer } from './eSimRegistrationSlice';
import { ESimReducer } from './eSimSlice';
import { financialDocumentReducer } from './financialDocumentsSlice';
import { forgotPasswordReducer } from './forgotPasswordSlice';
import { notificationReducer } from './notificationsSlice';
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
import { storedEntries } from './storedEntries';
import type { StoreState } from './storeState';
import { tariffReducer } from './tariffsSlice';
import { trustedDevicesReducer } from './trustedDevicesSlice';
import { usageHistoryReducer } from './usageHistorySlice';
import { userReducer } from './userSlice';

type SliceReducers = { [Key in keyof StoreState]: Reducer<StoreState[Key]> };

/** A persisted reducer remembers what it has written, so each store needs its own. */
const createRootState = (): SliceReducers => ({
  auth: persisted(authReducer, storedEntries.auth),
  biometrics: persisted(biometricsReducer, storedEntries.biometrics),
  ssoAuthorization: ssoAuthorizationReducer,
  trustedDevices: trustedDevicesReducer,
  notifications: persisted(notificationReducer, storedEntries.notifications),
  products: productsReducer,
  user: userReducer,
  registration: registrationReducer,
  appInfo: persisted(appInfoReducer, storedEntries.appInfo),
  paymentReference: paymentReferenceReducer,
  dashboardSections: persisted(dashboardSectionsReducer, storedEntries.dashboardSections),
  usageHistory: usageHistoryReducer,
  contacts: contactsReducer,
  forgotPassword: forgotPasswordReducer,
  financialDocuments: financialDocumentReducer,
  eSim: ESimReducer,
  esimRegistration: ESimRegistrationReducer,
  regulations: regulationsReducer,
  tariffs: tariffReducer,
  personalData: personalDataReducer,
  ratingApp: persisted(ratingAppReducer, storedEntries.ratingApp),
  avatar: persisted(avatarReducer, storedEntries.avatar),
  agreementsName: persisted(agreementsNameReducer, storedEntries.agreementsName),
});

/**
 * Each call makes its own persisted reducers, and the three results belong together: `rootReducer`
 * and `appReducer` run the very reducers in `rootState`. Take all three from one call.
 */
export function createReducers() {
  const rootState = createRootState();
  const rootReducer = combineReducers(rootState);
  const appReducer = (state: StoreState | undefined, action: UnknownAction): StoreState => {
    // Comes before the slices and returns without running them, because the new values span four
    // slices at once. Without a state there is nothing to spread, so the action then falls through
    // to `rootReducer`.
    if (state && takeUpChoices.match(action)) return withChoices(state, action.payload);
    // Takes the first rule of this type only; a second one for the same action would not be asked.
    const rule = resetRules.find(({ type }) => type === action.type);
    // The check sees the state from before the action, so `auth.loggedID` is still the former one.
    // From '' to 'a', or from 'a' to 'a', nothing is cleared; from 'a' to 'b', `products` is.
    if (!state || !rule?.check(state, action)) return rootReducer(state, action);
    // The slices still get the action after the clearing, so their own handling of it works on the
    // cleared state.
    return rootReducer(clearObjectsFromState(state, rule) as StoreState, action);
  };
  return { rootState, rootReducer, appReducer };
}
