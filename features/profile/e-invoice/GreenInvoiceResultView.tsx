/*
 * Shows the outcome kept in the machine's context: a successful activation reads its title from
 * "Title.Success.ACTIVATION".
 */
import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { useGreenInvoiceActor } from './useGreenInvoiceActor';

/** Whether the operator has taken the change. */
export function GreenInvoiceResultView() {
  const { t } = useTranslation('GreenInvoiceResultView');
  const [{ context }, send] = useGreenInvoiceActor();
  const { isSuccess, process, isForDiscount } = context;
  const outcome = isSuccess ? 'Success' : 'Error';

  // The discount alert needs success, a visit for the discount and an activation together. EXIT is
  // sent in any case, without waiting for the alert, and the machine chooses where it leads.
  const close = () => {
    // Another address or kind of invoice earns nothing.
    if (isSuccess && isForDiscount && process === 'ACTIVATION')
      showSystemAlert(t('DiscountsListView:Alert.title'), t('DiscountsListView:Alert.description'), [
        { text: t('DiscountsListView:Alert.close'), style: 'cancel' },
      ]);
    send('EXIT');
  };
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={isSuccess} />}
      title={t(`Title.${outcome}.${process}`)}
      button={t(`Button.${outcome}`)}
      onPress={close}
    />
  );
}
