/*
 * Settles which card is to be exchanged, shows what is needed and asks the operator on the press
 * of the button. The outer component deals with loading, failure and an empty list. The inner one
 * therefore has a card from its first render.
 */
import { useTranslation } from '@/core/i18n';
import { setSelectedSubscription, useAppDispatch } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import { Box, LoadingSpinner, PrimaryButton, ScrollContainer, SimIcon, Typography } from '@/ui-kit';

import type { SimSubscription } from '../api';
import { useSelectedCard, useSimCards } from '../useSimCards';
import { EsimRequirements } from './EsimRequirements';
import { ESimSelectedSubscription } from './ESimSelectedSubscription';
import { NoSimCards } from './NoSimCards';
import { useEsimAvailable } from './useEsimAvailable';

/** What an exchange means and needs, before it begins. */
export function ReplaceEsimCardView() {
  const { simSubscriptions, hasFailed, isLoading, refetchCards } = useSimCards();
  // A selected card goes before the first of the list. Undefined is left when there is neither,
  // and the check below turns that into the retry or the empty screen.
  const card = useSelectedCard() ?? simSubscriptions[0];
  if (isLoading) return <LoadingSpinner />;
  if (!card) return <NoSimCards onRetry={hasFailed ? refetchCards : undefined} />;
  return <ReplaceEsimCard card={card} hasOthers={simSubscriptions.length > 1} />;
}

/**
 * A component of its own, because the availability hook needs a number and hooks may not follow
 * the early returns above.
 */
function ReplaceEsimCard({ card, hasOthers }: { card: SimSubscription; hasOthers: boolean }) {
  const { t } = useTranslation('ReplaceEsimCardView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { checkAvailability, esimAvailableLoading } = useEsimAvailable(card.msisdn);

  const goOn = () => {
    // The first card may be on show without having been picked, so it is stored before the
    // question goes out: the error screen reads it from there.
    dispatch(setSelectedSubscription(card));
    checkAvailability();
  };
  return (
    <ScrollContainer>
      <SimIcon width={48} height={48} marginBottom={16} />
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Subtitle')}
      </Typography>
      <EsimRequirements translationView="ReplaceEsimCardView" />
      <Box height={24} />
      <ESimSelectedSubscription
        card={card}
        onTilePress={hasOthers ? () => navigation.replace('SelectEsimCardView') : undefined}
      />
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton isLoading={esimAvailableLoading} onPress={goOn}>
        {t('Next')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
