/*
 * Draws what useAccountMenu returns as one group of tiles. An entry's key serves twice, as the
 * React key and as the end of the translation key, so a key without a text under MenuItems has no
 * label.
 */
import { useTranslation } from '@/core/i18n';
import { Tile, Typography } from '@/ui-kit';

import { useAccountMenu } from './useAccountMenu';

export function AccountMenu() {
  const { t } = useTranslation('ProfileView');
  return (
    <Tile.Group>
      {useAccountMenu().map(({ key, Icon, onPress }) => (
        <Tile key={key} skipRadius>
          <Tile.Header leftIcon={<Icon />} onPress={onPress} alignItems="center">
            <Typography variant="bodyMedium2">{t(`MenuItems.${key}`)}</Typography>
          </Tile.Header>
        </Tile>
      ))}
    </Tile.Group>
  );
}
