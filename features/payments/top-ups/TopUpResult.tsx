import { useQueryClient } from '@tanstack/react-query';
import { useCallback, type ReactNode } from 'react';

import { refreshMoney } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { useAppNavigation, useWayBack } from '@/shell/navigation';
import { ErrorIcon, SuccessIcon } from '@/ui-kit';

interface TopUpResultProps {
  isSuccess: boolean;
  title: string;
  button: string;
  children: ReactNode;
}

/** How an order ended. Whoever closes it finds the history as it stands now. */
export function TopUpResult({ isSuccess, children, ...texts }: TopUpResultProps) {
  const { t } = useTranslation('accessible');
  const navigation = useAppNavigation();
  const cache = useQueryClient();
  const Icon = isSuccess ? SuccessIcon : ErrorIcon;
  const close = useCallback(() => {
    void refreshMoney(cache);
    navigation.goBack();
  }, [cache, navigation]);
  useWayBack(close);
  return (
    <ResultScreen
      {...texts}
      icon={<Icon accessible accessibilityLabel={t(isSuccess ? 'SuccessIcon' : 'ErrorIcon')} />}
      onPress={close}
    >
      {children}
    </ResultScreen>
  );
}
