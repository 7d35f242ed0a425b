import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { ResultScreen } from '@/shell/forms';
import { ErrorIcon, SuccessIcon } from '@/ui-kit';

import { useGreenInvoiceActor } from './useGreenInvoiceActor';

/** Whether the operator has taken the change. */
export function GreenInvoiceResultView() {
  const { t } = useTranslation('GreenInvoiceResultView');
  const [{ context }, send] = useGreenInvoiceActor();
  const { isSuccess, process, isForDiscount } = context;
  const outcome = isSuccess ? 'Success' : 'Error';
  const Icon = isSuccess ? SuccessIcon : ErrorIcon;

  const close = () => {
    if (isSuccess && isForDiscount)
      showSystemAlert(t('DiscountsListView:Alert.title'), t('DiscountsListView:Alert.description'), [
        { text: t('DiscountsListView:Alert.close'), style: 'cancel' },
      ]);
    send('EXIT');
  };
  return (
    <ResultScreen
      icon={<Icon accessibilityLabel={t(`accessible:${outcome}Icon`)} />}
      title={t(`Title.${outcome}.${process}`)}
      button={t(`Button.${outcome}`)}
      onPress={close}
    />
  );
}
