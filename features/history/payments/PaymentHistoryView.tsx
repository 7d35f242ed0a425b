/*
 * Shows the payments of the selected context and, when a number is selected, a control that
 * switches to its usage. The chosen segment is local state that starts at the payments and decides
 * both the heading and the tab below it. Going to the usage passes through the login check first,
 * while going back to the payments does not.
 */
import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTabHeader, useTitleAnnouncement } from '@/shell/accessibility';
import { useRequireSsoLogin } from '@/shell/session';
import { SelectedContextTile } from '@/shell/context';
import { ScrollContainer, SegmentedControl } from '@/ui-kit';

import { PaymentsTab } from './PaymentsTab';
import { UsageTab } from '../usage/UsageTab';

type Segment = 'Payments' | 'Usage';

/** What was paid and, for a number, what was used for it. */
export function PaymentHistoryView() {
  const { t } = useTranslation('PaymentHistoryView');
  const { selectedMsisdn } = useChangeContext();
  const [segment, setSegment] = useState<Segment>('Payments');
  const { requireSSoLogin } = useRequireSsoLogin();
  // The switch is the callback of the login check, so a user who declines to sign in stays on the
  // payments.
  const openUsage = requireSSoLogin(() => setSegment('Usage'));
  useTitleAnnouncement(t('ViewTitles:PaymentHistoryView'));

  return (
    <ScrollContainer>
      <SelectedContextTile />
      {selectedMsisdn ? (
        <SegmentedControl<Segment>
          marginBottom={24}
          items={[
            { index: 'Payments', translation: t('Tab.Payments') },
            { index: 'Usage', translation: t('Tab.Usage') },
          ]}
          activeIndex={segment}
          onSetIndex={(next) => (next === 'Usage' ? openUsage() : setSegment(next))}
        />
      ) : null}
      <AccessibilityTabHeader>{t(`Tab.${segment}`)}</AccessibilityTabHeader>
      {segment === 'Payments' ? <PaymentsTab /> : <UsageTab />}
    </ScrollContainer>
  );
}
