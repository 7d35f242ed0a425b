/*
 * Lists the numbers of each prepaid account and starts a top-up for the selected one. The
 * selection is not kept here: `TopUpNumberSelector` writes it to the shared account context, and
 * `usePrepaidPayments` supplies the selected number together with both ways on.
 */
import type { ClientAccount } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { LinkButton, PrimaryButton, Row, Typography } from '@/ui-kit';

import { usePrepaidPayments } from '../../usePrepaidPayments';
import { TopUpNumberSelector } from './TopUpNumberSelector';

/** The choice of the number that the operator's top-up page opens for. */
export function PaymentsPrepaidTab({ accounts }: { accounts: readonly ClientAccount[] }) {
  const { t } = useTranslation('PaymentsMainView');
  const { selectedMsisdn, msisdnDetailsLink, navigateToPayment } = usePrepaidPayments();
  const { publishTopUpEvent } = useEventPublisher();

  // Runs only with a selected number, since the button is disabled without one. The event goes out
  // first, while this screen is still in front, and carries the number that was selected when the
  // button was drawn.
  const topUp = () => {
    publishTopUpEvent('top_up', 'payments_bottom_navigation', selectedMsisdn);
    navigateToPayment();
  };
  return (
    <>
      <Row flexWrap="wrap" justifyContent="space-between" alignItems="center" columnGap={16}>
        <Typography variant="bodyMedium2">{t('Prepaid.Description')}</Typography>
        <LinkButton hideIcon onPress={msisdnDetailsLink}>
          {t('Prepaid.Details')}
        </LinkButton>
      </Row>
      {accounts.map(({ billAccountCode }) => (
        <TopUpNumberSelector key={billAccountCode} billAccount={billAccountCode} />
      ))}
      <Typography variant="bodySmall1" textAlign="center" marginTop={24} marginBottom={24}>
        {t('Prepaid.Info')}
      </Typography>
      <PrimaryButton disabled={!selectedMsisdn} onPress={topUp}>
        {t('Prepaid.Button')}
      </PrimaryButton>
    </>
  );
}
