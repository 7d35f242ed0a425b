import { useLayoutEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { selectTrustedDeviceContactType, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

/** The header says whether codes go to a number or to an e-mail address. */
export function useTrustedDeviceTitle() {
  const { t } = useTranslation('ViewTitles');
  const navigation = useAppNavigation();
  const contactType = useAppSelector(selectTrustedDeviceContactType);
  const title = t(`TrustedDeviceAuthorizationView.${contactType}`);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
