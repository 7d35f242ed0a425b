/*
 * Lists the accounts with a tick for those on e-mail invoices and sends the pressed one's number
 * to the flow. The settings of a single account are fetched besides, for the regulations under the
 * list. Only the accounts' loading or failure replaces the screen; without settings the
 * explanation just has no documents.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useRefetchWhenNotificationsDisabled } from '@/shell/inbox';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';
import { Box, CircledTickIcon, ScrollContainer, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { invoiceSettingsKey, useInvoiceTypeQuery } from './api';
import { InvoiceAccountTile } from './InvoiceAccountTile';
import { InvoiceExplanation } from './InvoiceExplanation';
import { useGreenInvoiceActor } from './useGreenInvoiceActor';
import { useInvoiceAccounts } from './useInvoiceAccounts';

/** Which accounts get their invoices by e-mail. */
export function GreenInvoiceView() {
  const { t } = useTranslation('GreenInvoiceView');
  // The event sent from here carries no isForDiscount, so the machine stores undefined and BACK in
  // the form returns to this list.
  const [, send] = useGreenInvoiceActor();
  const { accounts = [], isLoading, hasFailed, refetch, known } = useInvoiceAccounts();
  // Takes the account of the known number, or else the first. With no accounts the code is "" and
  // the settings query is not enabled.
  const { billAccountCode = '' } = accounts.find(({ msisdn }) => msisdn === known) ?? accounts[0] ?? {};
  const { data: settings } = useInvoiceTypeQuery(billAccountCode);
  // Must be the key that useInvoiceTypeQuery uses, or the refetch would miss the settings read
  // above.
  useRefetchWhenNotificationsDisabled(invoiceSettingsKey(billAccountCode));

  if (isLoading) return <ScreenSkeleton />;
  if (hasFailed) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer noScroll>
      <LongList
        data={accounts}
        keyExtractor={({ msisdn }) => msisdn}
        renderItem={({ item: { msisdn, otherMsisdns, isGreenInvoiceEnabled } }) => (
          <InvoiceAccountTile
            msisdn={msisdn}
            otherMsisdns={otherMsisdns}
            leftIcon={
              <CircledTickIcon
                width={36}
                height={36}
                enabled={isGreenInvoiceEnabled}
                accessibilityLabel={t(
                  isGreenInvoiceEnabled ? 'accessible:Selected' : 'accessible:UnSelected',
                )}
              />
            }
            onPress={() => send({ type: 'SelectGreenInvoiceFormView', msisdn })}
          />
        )}
        ListHeaderComponent={
          <Box marginBottom={24}>
            <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
            <Typography variant="bodyMedium1">{t('Description')}</Typography>
          </Box>
        }
        ListFooterComponent={<InvoiceExplanation regulations={settings?.regulations} />}
      />
    </ScrollContainer>
  );
}
