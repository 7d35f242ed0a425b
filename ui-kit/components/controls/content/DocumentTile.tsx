/*
 * Draws a document as a tile whose header hands the url and the display mode back to the caller.
 * Loading swaps the open icon for a spinner and marks the header as busy; `onPress` is passed to
 * the header either way.
 */
import { memo } from 'react';

import { DocumentIcon, OpenUrlIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { LoadingSpinner, Row, Tile, Typography } from '../../foundation';

export interface DocumentTileProps<Mode extends string | undefined> {
  name: string;
  url: string;
  /** Handed back as it is. */
  displayMode?: Mode;
  /** While the document is on its way. */
  isLoading?: boolean;
  onPress: (url: string, displayMode: Mode) => void;
}

function Document<Mode extends string | undefined>({
  name,
  url,
  displayMode,
  isLoading = false,
  onPress,
}: DocumentTileProps<Mode>) {
  const { color } = useReTheme().components.Typography;
  return (
    <Tile marginBottom={12}>
      <Tile.Header
        leftIcon={<DocumentIcon width={24} height={24} />}
        onPress={() => onPress(url, displayMode as Mode)}
        accessibilityState={{ busy: isLoading }}
        onPressIcon={
          isLoading ? <LoadingSpinner flex={0} size="small" /> : <OpenUrlIcon size={18} fill={color} />
        }
      >
        <Row flex={1} alignItems="center">
          <Typography variant="bodyMedium1" flexShrink={1}>
            {name}
          </Typography>
        </Row>
      </Tile.Header>
    </Tile>
  );
}

/**
 * The type that memo returns would lose the type parameter. The cast restores it, so a caller's
 * `displayMode` still decides the type that `onPress` receives.
 */
export const DocumentTile = memo(Document) as typeof Document;
