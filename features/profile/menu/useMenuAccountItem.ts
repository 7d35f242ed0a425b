/*
 * Collects the login, the accounts, the feature flags and the discounts, and derives from them the
 * entries of the profile menu. Each entry carries its key, icon and action, and where it depends
 * on something, a condition. The list is filtered at the end, and MenuAccountItems draws what is
 * left in the same order.
 */
import { useAccounts, useChangeContext } from '@/core/accounts';
import { useGetDiscountList } from '@/core/api';
import { useFeatureFlag } from '@/core/flags';
import {
  LoginType,
  selectCurrentLoginContext,
  selectSsoLoginSubtype,
  SSOLoginSubtype,
  useAppSelector,
} from '@/core/store';
import { useEsimEligibility } from '@/features/esim';
import { useAppNavigation } from '@/shell/navigation';
import {
  CallIcon,
  CircledCardIcon,
  CircledDiscountIcon,
  CircledDocumentIcon,
  CircledListBulletpoints,
  CircledPercentIcon,
  CircledProfileIcon,
  CircledSettingsIcon,
  CircledSharingIcon,
  CircledShieldIcon,
  CircledSwitchIcon,
  SimIcon,
} from '@/ui-kit';

import { useOpenTariffPlan } from './useOpenTariffPlan';

/** Where the profile leads, as far as it applies to this customer. */
export function useMenuAccountItem() {
  const { navigate } = useAppNavigation();
  const context = useChangeContext();
  const prepaid = useAccounts(['Prepaid']).authorizedAccounts;
  const flags = useFeatureFlag();
  const { data: discounts } = useGetDiscountList();
  // Leads to the plan directly when the number is clear, and through the number selection when it
  // is not.
  const openTariffPlan = useOpenTariffPlan();
  const { runESimEligibility } = useEsimEligibility();

  const isSso = useAppSelector(selectCurrentLoginContext) === LoginType.SSO;
  const isPerson = useAppSelector(selectSsoLoginSubtype) === SSOLoginSubtype.INDIVIDUAL;
  const hasNumbers = context.msisdns.length > 0;
  // Sharing and number management have the same basis: an SSO login, a person and at least one
  // number. A company with numbers gets neither, whatever the flags say.
  const mayShare = isSso && isPerson && hasNumbers;

  // The context is cleared before the navigation, so the consents do not open with the number
  // chosen earlier.
  const openConsents = () => {
    context.clearContext();
    navigate('ManageConsentsGroup');
  };

  // An entry without isShown applies to everyone. The order here is the order on screen.
  const entries = [
    { key: 'Security', Icon: CircledShieldIcon, isShown: isSso, onPress: () => navigate('SecurityView') },
    { key: 'PersonalData', Icon: CircledProfileIcon, onPress: () => navigate('PersonalDataGroup') },
    { key: 'ManageConsents', Icon: CircledSwitchIcon, isShown: hasNumbers, onPress: openConsents },
    { key: 'Documents', Icon: CircledDocumentIcon, onPress: () => navigate('DocumentsView') },
    {
      key: 'ManageMsisdn',
      Icon: CallIcon,
      isShown: mayShare && flags.showMsisdnManagement,
      // No source is passed here, unlike on the way from the sharing flow, which names itself in
      // the params.
      onPress: () => navigate('ManageNumbersGroup'),
    },
    {
      key: 'ManageCard',
      Icon: CircledCardIcon,
      isShown: hasNumbers && prepaid.length > 0,
      // Any prepaid account is enough for the card. The tariff plan below also needs a
      // subscription on one of them, so the first can show without the second.
      onPress: () => navigate('ManageCardView'),
    },
    { key: 'SettingsAccount', Icon: CircledSettingsIcon, onPress: () => navigate('SettingsAccountView') },
    {
      key: 'TariffPlan',
      Icon: CircledListBulletpoints,
      isShown: hasNumbers && prepaid.some(({ subscriptions }) => subscriptions.length > 0),
      onPress: openTariffPlan,
    },
    {
      key: 'Sharing',
      Icon: CircledSharingIcon,
      isShown: mayShare && flags.showNumberSharing,
      onPress: () => navigate('SharingGroup'),
    },
    { key: 'InstallmentsView', Icon: CircledPercentIcon, onPress: () => navigate('InstallmentsView') },
    {
      key: 'DiscountsView',
      Icon: CircledDiscountIcon,
      isShown: flags.showDiscountsData && (discounts?.accounts ?? []).length > 0,
      // Until the discounts have arrived they count as an empty list, so the entry appears late
      // rather than vanishing again.
      onPress: () => navigate('ManageDiscountsGroup'),
    },
    {
      key: 'ReplaceEsim',
      Icon: SimIcon,
      isShown: flags.showEsimFlow && !context.isOnlyAgreementsAccount,
      onPress: runESimEligibility,
    },
  ] as const;
  // Testing for the property keeps the entries that have no condition: Documents has no isShown
  // and stays, while Security with isShown false goes. A plain test of the value would drop both.
  return entries.filter((entry) => !('isShown' in entry) || entry.isShown);
}
