/*
 * Confirms that a card was added to a number or removed from it, and shows the card's mask if
 * there is one. The text follows the operation type in the route, while the mask comes from the
 * card query. The button and the back press share one way out, to the list of cards.
 */
import { useCallback, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation, useBackPress, type ScreenProps } from '@/shell/navigation';
import { CircledCardIcon, LoadingSpinner, SimpleTile, Tile, Typography } from '@/ui-kit';

import { usePaymentReferenceQuery } from './api';
import { MsisdnTile } from './MsisdnTile';

/** The card has been added or removed. */
export function CardOperationResultView({ route }: ScreenProps<'CardOperationResultView'>) {
  const { msisdn, type } = route.params;
  const { t } = useTranslation('CardOperationResultView');
  const navigation = useAppNavigation();
  const { data, isFetching } = usePaymentReferenceQuery(msisdn);
  // Undefined when the number has no card or the query has failed; then the number is shown alone.
  const mask = data?.paymentReference?.cardNumberMask;
  const close = useCallback(() => navigation.popTo('ManageCardView'), [navigation]);
  useBackPress(close);

  // Later answers change no more than the card.
  const [isReady, setReady] = useState(false);
  // isFetching also covers a refresh of a cached answer, so a mask from before the operation is
  // not shown while a new one is on its way. Setting state during render is fine here because the
  // condition turns false at once, and the spinner does not come back on later refreshes.
  if (!isReady && !isFetching) setReady(true);
  if (!isReady) return <LoadingSpinner />;
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t(type === 'DELETE' ? 'Removed.Title' : 'Added.Title')}
      button={t('Close')}
      onPress={close}
    >
      {mask ? (
        <Tile.Group>
          <MsisdnTile msisdn={msisdn} />
          <SimpleTile icon={<CircledCardIcon />}>
            <Typography variant="bodyMedium1">{t('Mask') + mask}</Typography>
          </SimpleTile>
        </Tile.Group>
      ) : (
        <Tile.Group>
          <MsisdnTile msisdn={msisdn} />
        </Tile.Group>
      )}
      <Typography variant="bodySmall1">{t('Content')}</Typography>
    </ResultScreen>
  );
}
