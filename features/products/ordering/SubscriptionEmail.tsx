/*
 * Binds the state of the subscription's e-mail form to the shared confirmation section; the
 * calling form keeps that state, as it validates and sends the address.
 */
import { useTranslation } from '@/core/i18n';
import type { useSubscriptionEmail } from '@/features/payments';
import { EmailConfirmationSection } from '@/shell/forms';

interface SubscriptionEmailProps {
  form: ReturnType<typeof useSubscriptionEmail>;
  /** The payment operator will ask for an address, too. */
  isWithCard?: boolean;
}

/** Where the operator writes to about a subscription. */
export function SubscriptionEmail({ form, isWithCard }: SubscriptionEmailProps) {
  const { t } = useTranslation('ActivateProductView');
  // The key serves twice, alone and with `.Hint` added, so each of the two descriptions needs a
  // translation for its hint, too.
  const description = isWithCard ? 'MobileCarrier.DescriptionWithCard' : 'MobileCarrier.Description';
  return (
    <EmailConfirmationSection
      marginBottom={24}
      title={t('MobileCarrier.Email')}
      confirmationTitle={t('MobileCarrier.EmailConfirmation')}
      description={t(description)}
      accessibilityDescriptionHint={t(`${description}.Hint`)}
      emailConfiguration={form.emailInputHook}
      isLoading={form.emailLoading}
    />
  );
}
