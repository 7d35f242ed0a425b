/*
 * Draws the registration form as one tile for each card, with buttons to add a card and to go on.
 * The same `form` is given to the tiles and to `useESimCardData`, so typing and sending work on
 * the same entries.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import {
  Box,
  DefaultSubscriptionIcon,
  PrimaryButton,
  ScrollContainer,
  SecondaryButton,
  Typography,
} from '@/ui-kit';

import { EsimCardTile } from './EsimCardTile';
import { useCardForm } from './useCardForm';
import { useESimCardData } from './useESimCardData';

/** Registers cards that were bought without a contract. */
export function ESimCardDataView() {
  const { t } = useTranslation('ESimCardDataView');
  // The `id` of an entry is the key of its tile. The fields only start from `defaultValue`, so
  // with the index as key, removing card 2 of 3 would leave its text on show for card 3.
  const form = useCardForm();
  const { isLoading, onNext } = useESimCardData(form);
  return (
    <ScrollContainer>
      <DefaultSubscriptionIcon width={48} height={48} marginBottom={16} />
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Subtitle')}
      </Typography>
      {form.cards.map((card, index) => (
        <EsimCardTile key={card.id} card={card} position={index + 1} form={form} />
      ))}
      {form.mayAdd && <SecondaryButton onPress={form.add}>{t('AddNumber')}</SecondaryButton>}
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton disabled={form.cards.length === 0} isLoading={isLoading} onPress={onNext}>
        {t('Next')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
