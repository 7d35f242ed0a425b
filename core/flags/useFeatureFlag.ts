/*
 * Gives components the feature switches held in FeatureFlagsCtx, together with ready-made answers
 * for single features. The hook keeps no state of its own: it reads the context, stops when no
 * provider supplied a value, and works the answers out again on each render with the checkers that
 * the context brings. showAlertLeads is the exception, a function that asks when it is called. The
 * result type is derived from the hook, so callers and the object below cannot drift apart.
 */
import { useContext } from 'react';

import { FeatureFlagsCtx } from './FeatureFlagsProvider';

/** What the operator has switched on, with what holds until it says so. */
export function useFeatureFlag() {
  const flags = useContext(FeatureFlagsCtx);
  // Any falsy context value ends here, so the rest of the hook may count on the checkers being
  // there.
  if (!flags) throw new Error('useFeatureFlags must be used within <FeatureFlagsProvider>.');

  // These checkers, and checkFeaturesAllAccount below, are called without their object, so the
  // provider must supply functions that do not rely on `this`.
  const { isLoading, checkFeature, checkFeaturesAnyAccount, checkOfflineFlag } = flags;
  const onAllAccounts = flags.checkFeaturesAllAccount;
  // The spread stands first so that an answer named here wins over a member of the same name in
  // the context. While isLoading holds, showFibonacciNotifications is undefined, which lets a
  // caller tell "not known yet" from false, whereas showBiometricsPrompts and
  // showExpandedProductDescription are true and may turn false once loading ends. Some flag keys
  // differ from the property, such as 'show_discounts', 'newPaymentGateway' and 'login-chat', so a
  // search for one name does not find the other.
  return {
    ...flags,
    // Stays a function because the billing account is known to the caller alone; it asks the
    // checkFeature of the render in which it was made.
    showAlertLeads: (billAccountCode?: string) => checkFeature('showAlertLeads', billAccountCode, true),
    showDiscountsData: checkFeaturesAnyAccount('show_discounts', true),
    showChatWidget: onAllAccounts('showChatWidget', true),
    showChatContactForm: onAllAccounts('showChatContactForm', true),
    showLeadContactForm: onAllAccounts('showLeadContactForm', true),
    showMultiCompanySevrabox: onAllAccounts('showMultiCompanySevrabox', true),
    showRecommendedProducts: onAllAccounts('showRecommendedProducts', true),
    showNumberSharing: onAllAccounts('showNumberSharing', true),
    showMsisdnManagement: onAllAccounts('showMsisdnManagement', true),
    showFibonacciNotifications: isLoading ? undefined : onAllAccounts('showFibonacciNotifications', true),
    showBiometricsPrompts: isLoading || onAllAccounts('showBiometricsPrompts', true),
    showExpandedProductDescription: isLoading || onAllAccounts('showExpandedProductDescription', false),
    showNewPaymentGateway: onAllAccounts('newPaymentGateway', false),
    showChatWidgetUnAuthorize: checkOfflineFlag('login-chat', false),
    showCardRegistration: checkOfflineFlag('showCardRegistration', false),
    showEsimFlow: checkOfflineFlag('showEsimFlow', false),
  };
}

/**
 * Inferred, so a new entry in the hook's result reaches this type without a second edit, and
 * showFibonacciNotifications keeps its undefined.
 */
export type FeatureFlags = ReturnType<typeof useFeatureFlag>;
