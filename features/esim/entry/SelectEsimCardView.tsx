/*
 * Lists the cards as radio buttons and stores the chosen one when the customer goes on. The pick
 * is local state until then, so leaving the list by another way changes nothing in the store.
 */
import { memo, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { setSelectedSubscription, useAppDispatch } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import {
  BottomBar,
  LoadingSpinner,
  PrimaryButton,
  RadioButton,
  RadioGroup,
  ScrollContainer,
  Typography,
} from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import type { SimSubscription } from '../api';
import { useSimCards } from '../useSimCards';
import { ESimCardContent } from './ESimCardContent';
import { NoSimCards } from './NoSimCards';

/**
 * With memo, a row whose card is still the same object is not rendered again when the list is.
 */
const CardOption = memo(function CardOption({ card }: { card: SimSubscription }) {
  return (
    <RadioButton value={card.msisdn}>
      <ESimCardContent card={card} />
    </RadioButton>
  );
});

/**
 * The number is the key of a row and also its radio value, so it has to be unique among the cards.
 */
const keyOf = ({ msisdn }: SimSubscription) => msisdn;

/** Which of several cards is to be exchanged. */
export function SelectEsimCardView() {
  const { simSubscriptions, hasFailed, isLoading, refetchCards } = useSimCards();
  if (isLoading) return <LoadingSpinner />;
  if (simSubscriptions.length === 0) return <NoSimCards onRetry={hasFailed ? refetchCards : undefined} />;
  return <SelectEsimCard cards={simSubscriptions} />;
}

function SelectEsimCard({ cards }: { cards: SimSubscription[] }) {
  const { t } = useTranslation('SelectEsimCardView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [picked, setPicked] = useState<string>();
  // The first card counts as chosen until a row is pressed, and again if the pressed number has
  // gone from the list. A choice made on an earlier visit is not looked at.
  const chosen = cards.find(({ msisdn }) => msisdn === picked) ?? cards[0];

  const goOn = () => {
    if (chosen) dispatch(setSelectedSubscription(chosen));
    // Both screens replace each other, so going to and fro between them does not pile up screens
    // to go back through.
    navigation.replace('ReplaceEsimCardView');
  };
  return (
    <ScrollContainer noScroll>
      <RadioGroup framed flex={1} value={chosen?.msisdn} onPress={setPicked} accessibilityLabel={t('Title')}>
        <LongList
          data={cards}
          keyExtractor={keyOf}
          renderItem={({ item }) => <CardOption card={item} />}
          ListHeaderComponent={
            <>
              <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
              <Typography variant="bodyMedium1" marginBottom={8}>
                {t('Subtitle')}
              </Typography>
            </>
          }
        />
      </RadioGroup>
      <BottomBar>
        <PrimaryButton onPress={goOn}>{t('Next')}</PrimaryButton>
      </BottomBar>
    </ScrollContainer>
  );
}
