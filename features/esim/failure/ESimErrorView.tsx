/*
 * Draws the failure that the route's error stands for, with a main button and mostly a second one
 * to close.
 */
import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';

import { useLeaveExchange } from '../useLeaveExchange';
import { useESimError } from './useESimError';

/** Why a card cannot be exchanged, and what helps. */
export function ESimErrorView({ route }: ScreenProps<'ESimErrorView'>) {
  const { t } = useTranslation('ESimErrorView');
  const leave = useLeaveExchange();
  const { Icon, title, subtitle, button, action, isLeaving } = useESimError(route.params?.error);

  // The second button is left out when the main one already says the same. The translated texts
  // are compared, so both must be worded alike.
  const close = t('Close');
  return (
    <ResultScreen
      icon={<Icon accessibilityLabel={t('accessible:ErrorIcon')} />}
      title={title}
      button={button}
      onPress={action}
      isLoading={isLeaving}
      close={button === close ? undefined : { button: close, onPress: leave }}
    >
      {subtitle}
    </ResultScreen>
  );
}
