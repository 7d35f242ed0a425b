/*
 * Turns the filtered entries of useMenuAccountItem into tiles, in the order in which they come.
 * The key 'Security', for instance, is the React key of its tile and finds its label under
 * MenuItems.Security.
 */
import { useTranslation } from '@/core/i18n';
import { Tile, Typography } from '@/ui-kit';

import { useMenuAccountItem } from './useMenuAccountItem';

export function MenuAccountItems() {
  const { t } = useTranslation('ProfileView');
  return (
    <Tile.Group>
      {useMenuAccountItem().map(({ key, Icon, onPress }) => (
        <Tile key={key} skipRadius>
          <Tile.Header leftIcon={<Icon />} onPress={onPress} alignItems="center">
            <Typography variant="bodyMedium2">{t(`MenuItems.${key}`)}</Typography>
          </Tile.Header>
        </Tile>
      ))}
    </Tile.Group>
  );
}
