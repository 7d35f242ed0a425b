/*
 * Reads the version and build number from the store and puts them into one translated line. The
 * caller's props are spread last, so they can replace the default variant and alignment.
 */
import { useTranslation } from '@/core/i18n';
import { selectAppBuildNumber, selectAppVersion, useAppSelector } from '@/core/store';
import { Typography, type TypographyProps } from '@/ui-kit';

/** What to name when something does not work. */
export function ApplicationVersion(props: TypographyProps) {
  const { t } = useTranslation('ProfileView');
  const appVersion = useAppSelector(selectAppVersion);
  const appBuildNumber = useAppSelector(selectAppBuildNumber);
  return (
    <Typography variant="bodySmall1" textAlign="center" {...props}>
      {t('AppVersionString', { appVersion, appBuildNumber })}
    </Typography>
  );
}
