/*
 * Asks for the customer type and turns the answer into a step of the login machine. The choice
 * stays in local state until the customer continues; only then does it reach the store, together
 * with the note that this welcome is done. A private person goes on to the benefits, a business
 * straight to the form.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { hideFirstLoginWelcome, SSOLoginSubtype, switchSsoLoginSubtype, useAppDispatch } from '@/core/store';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { useLoginActor } from '@/shell/machines';
import { Box, PrimaryButton, RadioButton, RadioGroup, ScrollContainer, Typography } from '@/ui-kit';

/** Asked once on each device: a private person or a business? */
export function UserTypeSelectionView() {
  const { t } = useTranslation('UserTypeSelectionView');
  const { t: label } = useTranslation('accessible');
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  // One option is chosen from the start, so the button needs no check for an empty choice.
  const [subtype, setSubtype] = useState<SSOLoginSubtype>(SSOLoginSubtype.INDIVIDUAL);
  useTitleAnnouncement(t('Title'));

  const proceed = () => {
    dispatch(hideFirstLoginWelcome());
    // Stored before the machine moves, so that the next screen can already read the new subtype.
    dispatch(switchSsoLoginSubtype(subtype));
    // INDIVIDUAL sends ShowBenefits, which leads to AccountBenefitsView; BUSINESS sends
    // LoginViaSSO, which leads to SSOLoginView.
    send(subtype === SSOLoginSubtype.INDIVIDUAL ? 'ShowBenefits' : 'LoginViaSSO');
  };

  return (
    <ScrollContainer safeAreView>
      <Typography
        variant="bodyLarge2"
        accessibilityRole="header"
        aria-level={1}
        textAlign="center"
        marginBottom={48}
      >
        {t('Title')}
      </Typography>
      <Typography variant="headline2" accessibilityRole="header" marginBottom={48}>
        {t('Subtitle')}
      </Typography>
      <RadioGroup
        framed
        accessibilityLabel={label('RadioGroupAccount')}
        marginBottom={16}
        value={subtype}
        onPress={setSubtype}
      >
        <RadioButton value={SSOLoginSubtype.INDIVIDUAL}>
          <Typography variant="bodyMedium1">{t('IndividualClient')}</Typography>
        </RadioButton>
        <RadioButton value={SSOLoginSubtype.BUSINESS}>
          <Typography variant="bodyMedium1">{t('Company')}</Typography>
        </RadioButton>
      </RadioGroup>
      <Box flex={1} />
      <PrimaryButton onPress={proceed}>{t('ContinueButton')}</PrimaryButton>
    </ScrollContainer>
  );
}
