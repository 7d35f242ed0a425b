/*
 * Lists the invoice accounts under the number each is shown by, with a tick for those on
 * e-invoice, and lets the customer pick one. The accounts come from useInvoiceAccounts, while the
 * regulations at the bottom come from a second query that is made for a single account. A press
 * changes no settings here: it sends SelectGreenInvoiceFormView with the msisdn, and the flow
 * takes over. Loading or failure of the accounts replaces the whole view, but the settings may
 * arrive later or not at all without holding it up.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useRefetchWhenNotificationsDisabled } from '@/shell/push';
import { LoadFailed, ScreenSkeleton, useOpenUrl } from '@/shell/screens';
import { CircledTickIcon, DocumentTile, ScrollContainer, Typography } from '@/ui-kit';

import { invoiceSettingsKey, useInvoiceTypeQuery } from '../../api/invoiceSettings';
import { InvoiceAccountTile } from '../InvoiceAccountTile';
import { useGreenInvoiceActor } from '../useGreenInvoiceActor';
import { useInvoiceAccounts } from '../useInvoiceAccounts';

/** Which accounts get their invoices by e-mail. */
export function GreenInvoiceView() {
  const { t } = useTranslation('GreenInvoiceView');
  const [, send] = useGreenInvoiceActor();
  const { onOpenDocumentPress } = useOpenUrl();
  const { accounts = [], isLoading, hasFailed, refetch, known } = useInvoiceAccounts();
  // The settings query takes one account: the one shown under the known number, else the first.
  // With accounts under 111 and 222 and 222 known, the second one's code is used. The last
  // fallback keeps the destructuring from throwing while there are no accounts.
  const { billAccountCode = '' } = accounts.find(({ msisdn }) => msisdn === known) ?? accounts[0] ?? {};
  const { data: settings } = useInvoiceTypeQuery(billAccountCode);
  // Has to name the same account as the query above, or the refetch would miss the settings on
  // screen.
  useRefetchWhenNotificationsDisabled(invoiceSettingsKey(billAccountCode));

  // Comes before the list, because accounts defaults to [] and loading would otherwise look like a
  // customer without accounts.
  if (isLoading) return <ScreenSkeleton />;
  if (hasFailed) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      {accounts.map(({ msisdn, otherMsisdns, isGreenInvoiceEnabled }) => (
        <InvoiceAccountTile
          key={msisdn}
          msisdn={msisdn}
          otherMsisdns={otherMsisdns}
          leftIcon={
            <CircledTickIcon
              width={36}
              height={36}
              enabled={isGreenInvoiceEnabled}
              accessibilityLabel={t(isGreenInvoiceEnabled ? 'accessible:Selected' : 'accessible:UnSelected')}
            />
          }
          onPress={() => send({ type: 'SelectGreenInvoiceFormView', msisdn })}
        />
      ))}
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={16} marginBottom={8}>
        {t('Explanation.Title')}
      </Typography>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Explanation.Description')}
      </Typography>
      {settings?.regulations?.map(({ name, url }) => (
        <DocumentTile
          key={url}
          name={name}
          url={url}
          onPress={() => onOpenDocumentPress({ url, displayMode: 'NativeApp' })}
        />
      ))}
    </ScrollContainer>
  );
}
