import { t } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';

/** The payment operator still checks a card that was meant for an order. Nobody needs to give another one. */
export const showCardPendingAlert = () =>
  showSystemAlert(t('ActivateProductView:CardPending.Title'), t('ActivateProductView:CardPending.Message'), [
    { text: t('ActivateProductView:CardPending.Close') },
  ]);
