/*
 * Shows a question with a frowning and a smiling face, or nothing at all. `useRatingVisits` says
 * whether this visit is one to ask on, and `useAppRating` whether a rating is already stored and
 * what each face does. Both hooks run before the tile decides to hide.
 */
import { useTranslation } from '@/core/i18n';
import {
  Box,
  Center,
  GriefIcon,
  Row,
  SmileIcon,
  TouchableOpacity,
  Typography,
  useReTheme,
  type BoxProps,
} from '@/ui-kit';

import { useAppRating } from './useAppRating';
import { useRatingVisits } from './useRatingVisits';

interface RatingAppTileProps extends BoxProps {
  /** Asks only on some of the visits of the screen that holds the tile. */
  isSeldom?: boolean;
  /** Stays even when the customer has rated the app. */
  isPermanent?: boolean;
}

/** Asks whether the customer likes the app. */
export function RatingAppTile({ isSeldom = false, isPermanent = false, ...props }: RatingAppTileProps) {
  const { t } = useTranslation('RatingApp');
  const { Tile, Typography: text } = useReTheme().components;
  // Must stay above the early return: hooks have to run on every render, and visits are counted
  // even while the tile is hidden. Without `isSeldom` nothing is counted and the answer is yes.
  const isAsking = useRatingVisits(isSeldom);
  const { isRatingApp, like, dislike } = useAppRating();
  // `isPermanent` overrides both reasons to hide, the stored rating and a visit that is not due.
  if (!isPermanent && (isRatingApp || !isAsking)) return null;

  // The label is both the name read by screen readers and the React key, so the two must differ.
  const faces = [
    { Face: GriefIcon, label: t('GriefIcon'), onPress: dislike },
    { Face: SmileIcon, label: t('SmileIcon'), onPress: like },
  ];
  return (
    <Row borderWidth={2} borderRadius={4} borderColor={Tile.border} alignItems="stretch" {...props}>
      <Center flex={1} padding={12}>
        <Typography variant="bodySmall2" accessibilityRole="header" textAlign="center">
          {t('Title')}
        </Typography>
        <Typography variant="bodySmall1" textAlign="center">
          {t('Description')}
        </Typography>
      </Center>
      {faces.map(({ Face, label, onPress }) => (
        <Row key={label} alignItems="center">
          <Box width={2} height={40} backgroundColor={Tile.separator} />
          <TouchableOpacity accessibilityLabel={label} onPress={onPress}>
            <Center width={72} minHeight={72}>
              <Face width={40} height={42} fill={text.color} />
            </Center>
          </TouchableOpacity>
        </Row>
      ))}
    </Row>
  );
}
