import type { PackageUsage } from '@/core/api';
import { formatDecimalNumber } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import { Typography } from '@/ui-kit';

/** The unit of packages that are counted in top-ups. */
const RELOAD = 'reload';

/** What is left of a package, such as "Pozostało 7,2 GB". Nothing when the operator does not say how much. */
export function PackageUsageText({ packageUsage }: { packageUsage: PackageUsage }) {
  const { t } = useTranslation('ServiceTileToReload');
  const { remaining, unit = '', unlimited } = packageUsage;
  const amount = formatDecimalNumber(remaining, 1);

  if (unlimited) return <Typography variant="bodySmall2">{t('MsisdnDetailsView:Unlimited')}</Typography>;
  if (!amount) return null;
  if (unit === RELOAD) {
    const count = Math.round(Number(remaining));
    return <Typography variant="bodySmall2">{t('Package.Reload.Counter.Suffix', { count })}</Typography>;
  }
  const emphasis = <Typography variant="bodySmall2" />;
  return (
    <Typography variant="bodySmall1">
      <Trans
        ns="MsisdnDetailsView"
        i18nKey="Usage"
        // The amount and its unit stay on one line.
        values={{ remaining: `${amount}\u00a0${unit}`, unit: '' }}
        components={[emphasis, emphasis]}
      />
    </Typography>
  );
}
