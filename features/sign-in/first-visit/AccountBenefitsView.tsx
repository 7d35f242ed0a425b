/*
 * Presents the reasons for having an account and offers two ways on: sign in or register. Both
 * buttons go through one helper that first records in the store that the benefits are to be
 * hidden, then moves the login machine to the form or to the registration.
 */
import { useTranslation } from '@/core/i18n';
import { hideBenefits, useAppDispatch } from '@/core/store';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { useLoginActor } from '@/shell/machines';
import { LogoHeadline } from '@/shell/screens';
import {
  accessibleGroup,
  Box,
  Logo,
  PrimaryButton,
  ScrollContainer,
  SecondaryButton,
  Typography,
  UnorderedList,
  UnorderedListItem,
} from '@/ui-kit';

/**
 * Translation keys, not texts. They also serve as React keys, so each must stay unique; the const
 * assertion keeps them as literal types for the translator.
 */
const reasons = ['Reason.1', 'Reason.2', 'Reason.3'] as const;

/** What an account offers, for those who may not have one yet. */
export function AccountBenefitsView() {
  const { t } = useTranslation('AccountBenefitsView');
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  useTitleAnnouncement(`${t('Headline.1')} ${t('Headline.2')}`);

  // Returns the press handler, so calling it while rendering neither dispatches nor sends. Going
  // BACK does not pass here and leaves the store untouched.
  const leave = (event: 'LoginViaSSO' | 'CreateNewAccount') => () => {
    dispatch(hideBenefits());
    send(event);
  };

  return (
    <ScrollContainer>
      <Logo variant="horizontal" width={104} height={32} marginBottom={48} />
      <LogoHeadline first={t('Headline.1')} second={t('Headline.2')} marginBottom={48} />
      <Box {...accessibleGroup}>
        <Typography variant="bodyMedium2" marginBottom={16}>
          {t('UnorderedListTitle')}
        </Typography>
        <UnorderedList spacing={5}>
          {reasons.map((reason) => (
            <UnorderedListItem key={reason}>{t(reason)}</UnorderedListItem>
          ))}
        </UnorderedList>
      </Box>
      <Box flex={1} />
      <Box gap={16} marginTop={24}>
        <PrimaryButton onPress={leave('LoginViaSSO')}>{t('ButtonLogin')}</PrimaryButton>
        <SecondaryButton onPress={leave('CreateNewAccount')}>{t('ButtonCreateAccount')}</SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}
