/*
 * Shows one recurring top-up as a tile with the formatted number it goes to. A press opens the
 * details and hands over the whole top-up, so that screen gets the object itself and not just an
 * id.
 */
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { TopUp } from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';
import { CallIcon, SimpleTile, Typography } from '@/ui-kit';

/** A top-up of another number that comes every month. */
export function TopUpProductTile({ topUp }: { topUp: TopUp }) {
  // The texts come from the namespace named after the screen that the tile opens.
  const { t } = useTranslation('ActiveTopUpView');
  const navigation = useAppNavigation();
  return (
    <SimpleTile
      border
      marginBottom={16}
      importantForAccessibility="yes"
      icon={<CallIcon />}
      onPress={() => navigation.navigate('ActiveTopUpView', { topUp })}
    >
      <Typography variant="bodyMedium2">{t('Title')}</Typography>
      <Typography variant="bodySmall1">
        {t('TileDescription', { msisdn: formatMsisdn(topUp.prepaidMsisdn) })}
      </Typography>
    </SimpleTile>
  );
}
