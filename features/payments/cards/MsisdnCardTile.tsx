/*
 * Shows the card of a number as one of several states: loading, an operation under way, a failed
 * load, a card or no card. The card query and the pending operation are read side by side, and the
 * order of the returns in CardState decides which of them is seen. A press leads to the list of
 * cards or to adding or removing this one, depending on the navigation prop.
 */
import { memo, type ReactNode } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';
import {
  Box,
  CircledCardIcon,
  CircledFailureIcon,
  LoadingSpinner,
  LoadProblem,
  Row,
  SkeletonRow,
  Tile,
  Typography,
  useReTheme,
} from '@/ui-kit';

import { usePaymentReferenceQuery } from './api';
import { MsisdnTile } from './MsisdnTile';
import { usePaymentReferencePendingOperation } from './usePaymentReferencePendingOperation';

interface MsisdnCardTileProps {
  msisdn: string;
  /** Says how an operation ended on a screen of its own. */
  enabled?: boolean;
  /** What a press opens: the cards of all numbers, or the way to add or remove this one. */
  navigation?: 'MANAGE_CARD' | 'ADD_OR_REMOVE';
  /**
   * Leaves out the tile with the name and number, so only the card's state remains.
   */
  skipMsisdn?: boolean;
}

/** The payment card of a number, or what is being done to it. */
export const MsisdnCardTile = memo(function MsisdnCardTile({
  msisdn,
  enabled,
  navigation,
  skipMsisdn,
}: MsisdnCardTileProps) {
  return (
    <Tile.Group marginBottom={16}>
      {!skipMsisdn && <MsisdnTile msisdn={msisdn} />}
      <CardState msisdn={msisdn} enabled={enabled} navigation={navigation} />
    </Tile.Group>
  );
});

function CardState({ msisdn, enabled, navigation: mode }: Omit<MsisdnCardTileProps, 'skipMsisdn'>) {
  const { t } = useTranslation('ManageCardView');
  const navigation = useAppNavigation();
  const { setMsisdnContext } = useChangeContext();
  const { contrastRed } = useReTheme().components.Typography;
  const { data, isLoading, isLoadingError, refetch } = usePaymentReferenceQuery(msisdn);
  // Runs when an operation ends. The result screen opens only for a success that began as
  // self-added, and only from a tile with `enabled`; other tiles just show the new state.
  const pending = usePaymentReferencePendingOperation(msisdn, ({ type, isSuccess, isSelfAdded }) => {
    if (enabled && isSuccess && isSelfAdded) navigation.navigate('CardOperationResultView', { msisdn, type });
  });
  const mask = data?.paymentReference?.cardNumberMask;
  // A reference without a mask counts as no card. A failed load has no mask either, which is why
  // the error is handled before this is used for display.
  const hasCard = mask !== undefined;

  const open = () => {
    if (mode === 'MANAGE_CARD') return navigation.navigate('ManageCardView');
    // The chosen number becomes the context before the next screen opens, so what that screen
    // reads from the context belongs to the same number as its route param.
    setMsisdnContext(msisdn);
    navigation.navigate(hasCard ? 'PreRemoveCardView' : 'AddCardView', { msisdn });
  };

  if (isLoading) return <Line icon={<SkeletonRow width={200} height={16} />} />;
  // Stands before the error check, so an operation under way stays visible even when the card
  // itself could not be loaded.
  if (pending) {
    const isRemoval = pending === 'DELETE';
    const color = isRemoval ? contrastRed : undefined;
    return (
      <Line icon={<LoadingSpinner color={color} />}>
        <Typography variant="bodyMedium1" color={color}>
          {t(isRemoval ? 'DeleteCardLabel' : 'AddCardLabel')}
        </Typography>
      </Line>
    );
  }
  if (isLoadingError) {
    return (
      <Box marginHorizontal={16}>
        <LoadProblem onRetry={refetch} />
      </Box>
    );
  }
  // Without a navigation mode `mode && open` is undefined and the line gets no press handler.
  // PreRemoveCardView and AddCardView rely on this: their tile does not lead back to themselves.
  return hasCard ? (
    <Line icon={<CircledCardIcon />} onPress={mode && open}>
      <Typography variant="bodyMedium1" accessibilityLabel={`${t('accessible:ManageCard.MyCard')} ${mask}`}>
        {t('mask') + mask}
      </Typography>
    </Line>
  ) : (
    <Line icon={<CircledFailureIcon />} onPress={mode && open}>
      <Typography variant="bodyMedium1" color={contrastRed}>
        {t('ActivatePayment')}
      </Typography>
    </Line>
  );
}

const Line = ({
  icon,
  onPress,
  children,
}: {
  icon: ReactNode;
  onPress?: () => void;
  /**
   * Absent while the card loads; the row's minimum height keeps its place.
   */
  children?: ReactNode;
}) => (
  <Tile skipRadius>
    <Tile.Header leftIcon={icon} alignItems="center" onPress={onPress}>
      <Row flex={1} minHeight={36} alignItems="center">
        {children}
      </Row>
    </Tile.Header>
  </Tile>
);
