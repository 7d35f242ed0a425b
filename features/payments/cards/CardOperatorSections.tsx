/*
 * Holds the two parts of a card form that concern the payment operator: the email address and the
 * consents. Neither keeps state of its own; both read and change the activation object that the
 * form hands them, so the two must get the same one. They can therefore stand in the form that
 * adds a card as well as in that of an order.
 */
import { useTranslation } from '@/core/i18n';
import { ConsentsSection, EmailConfirmationSection, RegulationsSections } from '@/shell/forms';
import { CheckBox, SectionTitle, Typography } from '@/ui-kit';

import type { CardActivation } from './usePaymentOperatorCardActivation';

interface CardOperatorEmailProps {
  form: CardActivation;
  description: string;
  /** Says what the description is about. */
  hint: string;
}

/** The address under which the payment operator writes. */
export function CardOperatorEmail({ form, description, hint }: CardOperatorEmailProps) {
  // The texts come from AddCardView whichever form shows this part.
  const { t } = useTranslation('AddCardView');
  // This text is the section's title while the account's address is used. Otherwise it moves down
  // to label the field, and a more general title takes its place.
  const address = t('PaymentCarrier.Email.MobileCarrier');
  return (
    <>
      <EmailConfirmationSection
        marginTop={16}
        marginBottom={16}
        title={form.usesAccountEmail ? address : t('PaymentCarrier.Email')}
        fieldLabel={form.usesAccountEmail ? undefined : address}
        confirmationTitle={t('PaymentCarrier.EmailConfirmation')}
        description={description}
        expandableDescription
        accessibilityDescriptionHint={hint}
        emailConfiguration={form.email}
      />
      {form.hasAccountEmail && (
        <CheckBox
          checked={form.usesAccountEmail}
          onPress={form.toggleAccountEmail}
          accessibilityLabel={t('UseSameMailForPayment')}
        >
          <Typography variant="bodySmall1">{t('UseSameMailForPayment')}</Typography>
        </CheckBox>
      )}
    </>
  );
}

/** What the payment operator wants to have accepted. */
export function CardOperatorConsents({ form }: { form: CardActivation }) {
  const { t } = useTranslation('AddCardView');
  // Two separate lists: regulationsHook goes to RegulationsSections under the prop name
  // consentsHook, so the two are easily swapped by mistake.
  const { consentsHook, regulationsHook } = form;
  // The heading depends on both lists together: no consents and one regulation still show it, and
  // only two empty lists hide it.
  return (
    <>
      {consentsHook.consents.length + regulationsHook.consents.length > 0 && (
        <SectionTitle marginTop={24}>{t('PaymentCarrier.Consents.SectionTitle')}</SectionTitle>
      )}
      <RegulationsSections
        consentsHook={regulationsHook}
        documentsAcceptCheckboxTitle={t('PaymentCarrier.Consents.DocumentsAccept')}
      />
      <ConsentsSection
        consentsHook={consentsHook}
        selectAllTitle={t('PaymentCarrier.Consents.SelectAll.Title')}
        selectAllDescription={t('PaymentCarrier.Consents.SelectAll.Description')}
      />
    </>
  );
}
