/*
 * Shows the selected number or agreement under a tile that can change it, with a row of tabs and
 * the content of one of them. The selection from useChangeContext drives everything: getTabs turns
 * it into the tabs on offer, and getShownTab fits the chosen tab to it. When nothing valid is
 * selected, the picker takes the place of the whole screen until a choice is made.
 */
import { useLayoutEffect } from 'react';

import { useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { Installments, PostpaidPayments } from '@/features/payments';
import { AccessibilityTabHeader, useTitleAnnouncement } from '@/shell/accessibility';
import { SelectContext, SelectedContextTile } from '@/shell/context';
import { useAppNavigation, useAskedTab, type ScreenProps } from '@/shell/navigation';
import { ScrollContainer, SegmentedControl } from '@/ui-kit';

import { MsisdnDetailsTab } from './MsisdnDetailsTab';
import { getShownTab, getTabs } from './detailsTabs';
import { PaymentsPrepaid } from './PaymentsPrepaid';
import { ProductTypeTileList } from './ProductTypeTileList';

/** Everything about the selected number or instalment agreement. */
export function MsisdnDetailsView({ route }: ScreenProps<'MsisdnDetailsView'>) {
  const { t } = useTranslation('MsisdnDetailsView');
  const navigation = useAppNavigation();
  const selection = useChangeContext();
  const { isMsisdnContext, isSelectedContext } = selection;
  // The default holds for agreements too, where getShownTab turns it into the instalments tab.
  const [chosenTab = MsisdnDetailsTab.SERVICES_PACKAGES, setChosenTab] = useAskedTab(route.params);

  const tabs = getTabs(selection);
  // Worked out on each render and not stored, so chosenTab survives a change of selection:
  // services shown as instalments for an agreement are services again once a number is selected.
  const tab = getShownTab(chosenTab, selection);
  const title = t(isMsisdnContext ? 'MyNumber' : 'AgreementInstallment');
  useTitleAnnouncement(title, 3000, true);
  // Has to stay above the early return, as hooks must run in the same order on each render.
  // Without a selection the title is left as it is.
  useLayoutEffect(() => {
    if (isSelectedContext) navigation.setOptions({ title });
  }, [navigation, isSelectedContext, title]);

  // A managed number can be given up elsewhere while its details are open.
  if (!isSelectedContext) return <SelectContext />;
  return (
    <ScrollContainer>
      <SelectedContextTile changeContextAllowed />
      <SegmentedControl
        marginBottom={24}
        items={tabs.map((index) => ({ index, translation: t(index) }))}
        activeIndex={tab}
        onSetIndex={setChosenTab}
      />
      <AccessibilityTabHeader>{t(tab)}</AccessibilityTabHeader>
      {tab === MsisdnDetailsTab.SERVICES_PACKAGES && <ProductTypeTileList />}
      {tab === MsisdnDetailsTab.INSTALLMENTS && <Installments />}
      {tab === MsisdnDetailsTab.PAYMENTS &&
        (selection.checkSelectedType([AccountType.POSTPAID]) ? <PostpaidPayments /> : <PaymentsPrepaid />)}
    </ScrollContainer>
  );
}
