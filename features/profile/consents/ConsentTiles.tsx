/*
 * Lists consents as tiles with their state, title and optional summary, or shows a banner when
 * there are none. A tile hands its consent to the caller, which decides what opens.
 */
import { useTranslation } from '@/core/i18n';
import { Column, IconInformationTile, MegaphoneIcon, Tile, Typography, useReTheme } from '@/ui-kit';

import { stateOf, type ClientConsent } from './api';
import { ConsentStateIcon } from './ConsentStateIcon';

interface ConsentTilesProps {
  consents: ClientConsent[];
  /**
   * Called only for a consent that is selected or not selected; a tile in state "no_info" gets no
   * handler.
   */
  onOpen: (consent: ClientConsent) => void;
}

export function ConsentTiles({ consents, onOpen }: ConsentTilesProps) {
  const { t } = useTranslation('ManageConsentsView');
  const { icon } = useReTheme().components.InformationTile;
  // An empty list means that there is nothing to decide. Loading and failure have to be told apart
  // by the caller, since they would look the same here.
  if (consents.length === 0)
    return (
      <IconInformationTile
        icon={<MegaphoneIcon fill={icon} />}
        title={t('ManageConsentsBanner.title')}
        content={t('ManageConsentsBanner.content')}
      />
    );
  return (
    <Tile.Group>
      {consents.map((consent) => (
        <Tile key={consent.id} skipRadius>
          <Tile.Header
            alignItems="center"
            leftIcon={<ConsentStateIcon state={stateOf(consent)} />}
            // A change is under way: there is nothing to decide until it is through.
            onPress={stateOf(consent) === 'no_info' ? undefined : () => onOpen(consent)}
          >
            <Column flex={1} gap={2}>
              <Typography variant="bodyMedium2">{consent.title}</Typography>
              {consent.summary ? <Typography variant="bodyMedium1">{consent.summary}</Typography> : null}
            </Column>
          </Tile.Header>
        </Tile>
      ))}
    </Tile.Group>
  );
}
