/*
 * Holds the two parts around the list of prepaid numbers: the heading with a link to details, and
 * the bar that starts a top-up. Both take their actions from usePrepaidPayments, so the chosen
 * number is not passed in by the payments screen.
 */
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { BottomBar, LinkButton, PrimaryButton, Row, Typography } from '@/ui-kit';

import { usePrepaidPayments } from '../prepaid/usePrepaidPayments';

/** Stands above the numbers that can be topped up. */
export function PrepaidHeading() {
  const { t } = useTranslation('PaymentsMainView');
  const { msisdnDetailsLink } = usePrepaidPayments();
  return (
    <Row flexWrap="wrap" justifyContent="space-between" alignItems="center" columnGap={16}>
      <Typography variant="bodyMedium2">{t('Prepaid.Description')}</Typography>
      <LinkButton hideIcon onPress={msisdnDetailsLink}>
        {t('Prepaid.Details')}
      </LinkButton>
    </Row>
  );
}

/** Opens the operator's top-up page for the chosen number. */
export function PrepaidTopUp({ isChosen }: { isChosen: boolean }) {
  // The selected number may be a postpaid one. The caller therefore says through isChosen whether
  // it is prepaid, and the button stays disabled if not.
  const { t } = useTranslation('PaymentsMainView');
  const { selectedMsisdn, navigateToPayment } = usePrepaidPayments();
  const { publishTopUpEvent } = useEventPublisher();
  const topUp = () => {
    // The event carries the number and goes out before the navigation leaves this screen.
    publishTopUpEvent('top_up', 'payments_bottom_navigation', selectedMsisdn);
    navigateToPayment();
  };
  return (
    <BottomBar>
      <Typography variant="bodySmall1" textAlign="center" marginBottom={16}>
        {t('Prepaid.Info')}
      </Typography>
      <PrimaryButton disabled={!isChosen} onPress={topUp}>
        {t('Prepaid.Button')}
      </PrimaryButton>
    </BottomBar>
  );
}
