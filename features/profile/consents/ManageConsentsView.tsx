import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { SelectContext, SelectedContextTile } from '@/shell/context';
import type { ScreenProps } from '@/shell/navigation';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';
import {
  Column,
  IconInformationTile,
  MegaphoneIcon,
  ScrollContainer,
  Tile,
  Typography,
  useReTheme,
} from '@/ui-kit';

import type { ClientConsent } from './api/clientConsents';
import { ConsentStateIcon } from './ConsentStateIcon';
import { useConsents, useConsentsActor } from './useConsents';

/** The consents of one number; whoever has several chooses first. */
export function ManageConsentsView({ route: { params } }: ScreenProps<'ManageConsentsView'>) {
  const context = useChangeContext();
  const { selectedMsisdn, msisdns } = context;
  const { publishEventBasic } = useEventPublisher();
  const { data, isLoading, refetch } = useConsents();
  const [, send] = useConsentsActor();

  const only = msisdns.length === 1 ? msisdns[0] : undefined;
  useEffect(() => {
    if (only && only !== selectedMsisdn) context.setMsisdnContext(only);
  });
  useFocusEffect(
    useCallback(() => {
      if (selectedMsisdn) publishEventBasic('consents_list_view', selectedMsisdn);
      // eslint-disable-next-line react-hooks/exhaustive-deps -- one report for each visit and number
    }, [selectedMsisdn]),
  );

  if (!context.isSelectedContext) return <SelectContext onlyMsisdns />;
  if (isLoading) return <ScreenSkeleton />;
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  const { consents = [] } = data;
  const shown = consents.filter(({ consentType }) => !params?.type || consentType === params.type);
  return <Consents consents={shown} onOpen={(consent) => send({ type: 'SelectConsent', consent })} />;
}

interface ConsentsProps {
  consents: ClientConsent[];
  onOpen: (consent: ClientConsent) => void;
}

function Consents({ consents, onOpen }: ConsentsProps) {
  const { t } = useTranslation('ManageConsentsView');
  const { icon } = useReTheme().components.InformationTile;
  return (
    <ScrollContainer>
      <SelectedContextTile />
      <Typography variant="headline4" accessibilityRole="header" marginVertical={16}>
        {t('Title')}
      </Typography>
      {consents.length === 0 ? (
        <IconInformationTile
          icon={<MegaphoneIcon fill={icon} />}
          title={t('ManageConsentsBanner.title')}
          content={t('ManageConsentsBanner.content')}
        />
      ) : (
        <Tile.Group>
          {consents.map((consent) => (
            <Tile key={consent.id} skipRadius>
              <Tile.Header
                alignItems="center"
                leftIcon={<ConsentStateIcon state={consent.state} />}
                // A change is under way: there is nothing to decide until it is through.
                onPress={consent.state === 'no_info' ? undefined : () => onOpen(consent)}
              >
                <Column flex={1} gap={2}>
                  <Typography variant="bodyMedium2">{consent.title}</Typography>
                  {consent.summary ? <Typography variant="bodyMedium1">{consent.summary}</Typography> : null}
                </Column>
              </Tile.Header>
            </Tile>
          ))}
        </Tile.Group>
      )}
    </ScrollContainer>
  );
}
