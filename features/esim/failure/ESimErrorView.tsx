import { useLayoutEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { Typography } from '@/ui-kit';

import { useLeaveExchange } from '../useLeaveExchange';
import { findESimError } from './eSimErrors';
import { useWaysOut } from './useWaysOut';

/** Why a card cannot be exchanged, and what helps. */
export function ESimErrorView({ route }: ScreenProps<'ESimErrorView'>) {
  const { t } = useTranslation('ESimErrorView');
  const navigation = useAppNavigation();
  const leave = useLeaveExchange();
  const { isLeaving, waysOut } = useWaysOut();
  const { texts, Icon, wayOut } = findESimError(route.params?.error);

  const headerTitle = t(`${texts}.HeaderTitle`);
  useLayoutEffect(() => navigation.setOptions({ title: headerTitle }), [navigation, headerTitle]);

  const button = t(`${texts}.Button`);
  const close = t('Close');
  return (
    <ResultScreen
      icon={<Icon accessibilityLabel={t('accessible:ErrorIcon')} />}
      title={t(`${texts}.Title`)}
      button={button}
      onPress={waysOut[route.params?.canStillCome ? 'waitAgain' : wayOut]}
      isLoading={isLeaving}
      close={button === close ? undefined : { button: close, onPress: leave }}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t(`${texts}.Subtitle`)}
      </Typography>
    </ResultScreen>
  );
}
