import { useTranslation } from '@/core/i18n';
import {
  Box,
  DefaultServiceIconWithState,
  LeftChevronIcon,
  Row,
  SectionTitle,
  Tile,
  TouchableOpacity,
  Typography,
} from '@/ui-kit';

import type { SimSubscription } from '../api';
import { ESimCardContent } from './ESimCardContent';

interface ESimSelectedSubscriptionProps {
  card: SimSubscription;
  /** Leads to the other cards, where there are any. */
  onTilePress?: () => void;
}

/** The card that is to be exchanged. */
export function ESimSelectedSubscription({ card, onTilePress }: ESimSelectedSubscriptionProps) {
  const { t } = useTranslation('ReplaceEsimCardView');
  return (
    <Box>
      <SectionTitle>
        {t(onTilePress ? 'SelectSubscription.SelectCard' : 'SelectSubscription.YourCard')}
      </SectionTitle>
      <Typography variant="bodyMedium1" marginBottom={16}>
        {t('SelectSubscription.Description')}
      </Typography>
      <Tile>
        <Tile.Header alignItems="center" leftIcon={<DefaultServiceIconWithState msisdn={card.msisdn} />}>
          {onTilePress ? (
            // The picture at the left is a button of its own, and a button may hold no other.
            <TouchableOpacity onPress={onTilePress} style={{ flex: 1 }}>
              <Row alignItems="center" justifyContent="space-between" gap={16}>
                <ESimCardContent card={card} />
                <LeftChevronIcon width={8} height={13} />
              </Row>
            </TouchableOpacity>
          ) : (
            <ESimCardContent card={card} />
          )}
        </Tile.Header>
      </Tile>
    </Box>
  );
}
