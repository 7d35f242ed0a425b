import type { ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { ErrorIcon, SuccessIcon } from '@/ui-kit';

import { useTopUpHistory } from './useTopUpHistory';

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
  const { refetch } = useTopUpHistory();
  const Icon = isSuccess ? SuccessIcon : ErrorIcon;
  const close = () => {
    void refetch();
    navigation.goBack();
  };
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
