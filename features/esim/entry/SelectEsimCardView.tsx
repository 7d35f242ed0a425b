import { memo, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { setSelectedSubscription, useAppDispatch } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import { Box, PrimaryButton, RadioButton, RadioGroup, ScrollContainer, Typography } from '@/ui-kit';

import type { SimSubscription } from '../api/simCards';
import { useSimCards } from '../useSimCards';
import { ESimCardContent } from './ESimCardContent';

const CardOption = memo(function CardOption({ card }: { card: SimSubscription }) {
  return (
    <RadioButton value={card.msisdn}>
      <ESimCardContent card={card} />
    </RadioButton>
  );
});

/** Which of several cards is to be exchanged. */
export function SelectEsimCardView() {
  const { t } = useTranslation('SelectEsimCardView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { simSubscriptions } = useSimCards();
  const [picked, setPicked] = useState<string>();
  const chosen = simSubscriptions.find(({ msisdn }) => msisdn === picked) ?? simSubscriptions[0];

  const goOn = () => {
    if (chosen) dispatch(setSelectedSubscription(chosen));
    navigation.replace('ReplaceEsimCardView');
  };
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={16}>
        {t('Subtitle')}
      </Typography>
      <RadioGroup framed value={chosen?.msisdn} onPress={setPicked} accessibilityLabel={t('Title')}>
        {simSubscriptions.map((card) => (
          <CardOption key={card.msisdn} card={card} />
        ))}
      </RadioGroup>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton onPress={goOn}>{t('Next')}</PrimaryButton>
    </ScrollContainer>
  );
}
