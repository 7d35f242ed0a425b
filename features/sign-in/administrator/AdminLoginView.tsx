import { useTranslation } from '@/core/i18n';
import type { ScreenProps } from '@/shell/navigation';
import { Center, LoadingSpinner, ScrollContainer, Typography, useReTheme } from '@/ui-kit';

import { useAdminLogin } from './useAdminLogin';

/** Waits while the operator confirms the token of an administrator's link. */
export function AdminLoginView({ route }: ScreenProps<'AdminLoginDeepLink'>) {
  const { t } = useTranslation('AdminLoginView');
  const { contrastRed } = useReTheme().components.Typography;
  const { error } = useAdminLogin(route.params ?? {});
  return (
    <ScrollContainer safeAreView>
      {error ? (
        <Center flex={1}>
          <Typography variant="bodyMedium1" color={contrastRed} textAlign="center">
            {t('Error')}
          </Typography>
        </Center>
      ) : (
        <LoadingSpinner />
      )}
    </ScrollContainer>
  );
}
