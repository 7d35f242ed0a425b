import { LeftChevronIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { Column, Tile, type TileProps } from '../../foundation';

export interface InformationTileProps extends TileProps {
  onPress?: () => void;
}

/** A coloured tile; with a press action it is pressable as a whole and shows a chevron. */
export function InformationTile({ children, onPress, ...tile }: InformationTileProps) {
  const { background, icon } = useReTheme().components.InformationTile;
  return (
    <Tile marginBottom={40} borderRadius={4} backgroundColor={background} {...tile}>
      <Tile.Header
        onPress={onPress}
        onPressIcon={<LeftChevronIcon width={8} height={13} fill={icon} />}
        onPressIconStyles={{ alignSelf: 'flex-start', marginTop: 6 }}
      >
        <Column flex={1}>{children}</Column>
      </Tile.Header>
    </Tile>
  );
}
