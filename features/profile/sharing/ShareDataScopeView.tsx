/*
 * Collects the rights and the duration of a sharing and sends the invitation through
 * useNumberSharing. The recipient comes from the flow's context, where the screen before has put
 * it; the two choices live in local state. When the operator wants a code, the wish goes into the
 * flow, so that the code's screen can send it again unchanged.
 */
import { useState } from 'react';

import { formatDayFullMonth, formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import type { SharingPrivilege } from '../connectedSubscriptions';
import { SharingRadio } from './SharingRadio';
import { useNumberSharing } from './useNumberSharing';
import { useSharingDataActor } from './useSharingDataActor';

type ShareTime = 'month' | 'infinite';

/** In days. */
const MONTH = 30;

/**
 * Counts 30 days from today and not to the end of a calendar month. setDate carries the surplus
 * over: from 31 January 2026 it is given 61, which becomes 2 March.
 */
function lastDayOfMonth() {
  const date = new Date();
  date.setDate(date.getDate() + MONTH);
  return formatDayFullMonth(date);
}

/** What the other person may do with the number, and for how long. */
export function ShareDataScopeView() {
  const { t } = useTranslation('ShareDataScopeView');
  const [{ context }, send] = useSharingDataActor();
  // A typed number comes with an empty name, and the number then serves as the title instead of
  // the second line.
  const { msisdn = '', name = '' } = context.shareContactFor ?? {};
  const [privilege, setPrivilege] = useState<SharingPrivilege>('read');
  const [time, setTime] = useState<ShareTime>('month');
  // Only the request for a code is handled here, and true is returned for it. For other codes the
  // callback returns false and leaves the flow untouched.
  const { share, isSharing } = useNumberSharing((code, shareDataScope) => {
    if (code !== 'otp_verification_needed') return false;
    send({ type: 'MoveToOtp', shareDataScope });
    return true;
  });

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{name || formatMsisdn(msisdn)}</AccessibilityTitle>
      <Typography variant="bodyMedium1">
        {name ? formatMsisdn(msisdn) : t('SelectScopePermissions')}
      </Typography>
      <SharingRadio
        title={t('DataScope')}
        options={{ read: t('read'), management: t('management') }}
        value={privilege}
        onChoose={setPrivilege}
      />
      <SharingRadio
        title={t('ShareTime')}
        options={{ month: t('month', { value: lastDayOfMonth() }), infinite: t('infinite') }}
        value={time}
        onChoose={setTime}
      />
      <Box flex={1} minHeight={32} />
      <PrimaryButton
        isLoading={isSharing}
        onPress={() => share({ duration: time === 'month' ? MONTH : 0, privilege, recipient: msisdn })}
      >
        {t('Send')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
