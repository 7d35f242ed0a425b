/*
 * Shows the logo while its hook runs the biometric sign-in; the view itself only names the method
 * in the header.
 */
import { useTranslation } from '@/core/i18n';
import { selectBiometricsOption, useAppSelector } from '@/core/store';

import { LogoScreen } from './LogoScreen';
import { useBiometricsLogin } from './useBiometricsLogin';
import { useHeaderTitle } from '../useHeaderTitle';

/** Signing in with a finger. */
export function BiometricsLoginView() {
  const { t } = useTranslation('BiometrySetupView');
  const method = useAppSelector(selectBiometricsOption);
  // Until the device has named its method the key has no text, and the empty default keeps the
  // header blank.
  useHeaderTitle(t(`Header.${method}`, ''));
  useBiometricsLogin();
  return <LogoScreen />;
}
