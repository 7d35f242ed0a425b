/*
 * Draws the form for one account's invoices: the switch, the address typed twice, the kind of bill
 * and the button. The values, setters and the decision whether it can be submitted come from
 * useGreenInvoice, and the controls only pass changes back to it.
 */
import { formatMsisdn } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { EmailConfirmationSection } from '@/shell/forms';
import {
  BlankCircle,
  Box,
  PrimaryButton,
  RadioButton,
  RadioGroup,
  ScrollContainer,
  Switch,
  Typography,
} from '@/ui-kit';

import type { InvoiceSettings } from './api';
import { InvoiceAccountTile } from './InvoiceAccountTile';
import { useGreenInvoice } from './useGreenInvoice';

/**
 * billAccountCode and knownEmail aren't drawn here but go on to useGreenInvoice with the rest.
 * knownEmail is "" when no address is known.
 */
interface InvoiceFormProps {
  msisdn: string;
  billAccountCode: string;
  otherMsisdns?: string[];
  settings: InvoiceSettings;
  knownEmail: string;
}

/**
 * GreenInvoiceFormView gives this a key made of the settings, so a changed answer mounts it anew
 * and React state held here starts over.
 */
export function InvoiceForm({ otherMsisdns, ...options }: InvoiceFormProps) {
  const { t } = useTranslation('GreenInvoiceFormView');
  const { msisdn, settings } = options;
  const form = useGreenInvoice(options);
  // Only the exact status "pending" counts; "active" or no status at all leaves the switch in
  // place.
  const isPending = settings.status === 'pending';

  // While a change is pending a blank circle takes the place of the switch, but the radio buttons
  // can still be pressed. What holds back a second change then is canSubmit, which must stay
  // false.
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t(isPending ? 'PendingDescription' : 'Description')}
      </Typography>
      <InvoiceAccountTile
        msisdn={msisdn}
        otherMsisdns={otherMsisdns}
        action={
          isPending ? (
            <BlankCircle width={36} height={36} />
          ) : (
            <Switch
              value={form.isElectronic}
              onSwitch={form.setElectronic}
              accessibilityLabel={`${t('GreenInvoiceView:Title')}, ${formatMsisdn(msisdn)}`}
            />
          )
        }
      />
      <EmailConfirmationSection
        marginTop={16}
        title={t('Email.BaseInput')}
        confirmationTitle={t('Email.ConfirmationInput')}
        emailConfiguration={form.emailConfiguration}
      />
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={32}>
        {t('Invoice.Title')}
      </Typography>
      <RadioGroup
        framed
        accessibilityLabel={t('Invoice.Title')}
        value={form.billType}
        onPress={form.setBillType}
      >
        <RadioButton value="summary">
          <Typography variant="bodyMedium2">{t('Invoice.VAT')}</Typography>
        </RadioButton>
        <RadioButton value="detailed">
          <Typography variant="bodyMedium1">
            <Trans
              ns="GreenInvoiceFormView"
              i18nKey="Invoice.VATDescription"
              components={[
                <Typography key="kind" variant="bodyMedium2" />,
                <Typography key="list" variant="bodyMedium1" />,
              ]}
            />
          </Typography>
        </RadioButton>
      </RadioGroup>
      <Box flex={1} minHeight={32} />
      <PrimaryButton disabled={!form.canSubmit} isLoading={form.isSubmitting} onPress={form.submit}>
        {t('Button')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
