import { t } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';

/**
 * The payment operator still checks a card that was meant for an order. Nobody needs to give another one, but whoever left
 * the operator's page with nothing done may.
 */
export const showCardPendingAlert = (askForCard?: () => void) =>
  showSystemAlert(t('ActivateProductView:CardPending.Title'), t('ActivateProductView:CardPending.Message'), [
    ...(askForCard ? [{ text: t('ActivateProductView:CardPending.Again'), onPress: askForCard }] : []),
    { text: t('ActivateProductView:CardPending.Close') },
  ]);
