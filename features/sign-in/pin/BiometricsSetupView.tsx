import { useTranslation } from '@/core/i18n';
import { selectBiometricsOption, useAppSelector } from '@/core/store';

import { LogoScreen } from './LogoScreen';
import { useBiometricsSetup } from './useBiometricsSetup';
import { useHeaderTitle } from '../useHeaderTitle';

/** The device asks for the finger that is to open the account from now on. */
export function BiometricsSetupView() {
  const { t } = useTranslation('BiometrySetupView');
  const method = useAppSelector(selectBiometricsOption);
  useHeaderTitle(t(`Header.${method}`, ''));
  useBiometricsSetup();
  return <LogoScreen />;
}
