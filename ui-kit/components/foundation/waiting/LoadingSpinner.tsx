import { ActivityIndicator } from 'react-native';

import { useTranslation } from '@/core/i18n';

import { colorValues, useReTheme, type ColorName } from '../../../theme';
import { Center, type BoxProps } from '../Box';

export interface LoadingSpinnerProps extends BoxProps {
  color?: ColorName;
  size?: 'small' | 'large';
}

export function LoadingSpinner({ color, size = 'large', ...props }: LoadingSpinnerProps) {
  const { LoadingSpinner: tokens } = useReTheme().components;
  const { t } = useTranslation('accessible');
  return (
    // A row that gives it no room of its own would draw it over what stands beside it.
    <Center flex={1} minWidth={size === 'large' ? 36 : 20} {...props}>
      <ActivityIndicator
        size={size}
        accessibilityLabel={t('LoadingIcon')}
        color={colorValues[color ?? tokens.color]}
      />
    </Center>
  );
}

/** Covers a web page until it has loaded. */
export const WebViewSpinner = () => (
  <LoadingSpinner
    position="absolute"
    top={0}
    right={0}
    bottom={0}
    left={0}
    backgroundColor={useReTheme().components.RootAppView.background}
  />
);
