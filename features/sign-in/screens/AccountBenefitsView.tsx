/*
 * Presents the reasons for having an account, with one button to sign in and one to create an
 * account. Both buttons hide the benefits in the store and then send their event to the login
 * machine. The view does no navigation of its own: the next screen follows from the machine's
 * state.
 */
import { useTranslation } from '@/core/i18n';
import { hideBenefits, useAppDispatch } from '@/core/store';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { useLoginActor } from '@/shell/machines';
import {
  Box,
  Logo,
  PrimaryButton,
  Row,
  ScrollContainer,
  SecondaryButton,
  Typography,
  UnorderedList,
  UnorderedListItem,
} from '@/ui-kit';

/**
 * These are translation keys that also serve as React keys, so each must be unique and needs a
 * text in AccountBenefitsView.
 */
const reasons = ['Reason.1', 'Reason.2', 'Reason.3'] as const;

/** What an account offers, for those who may not have one yet. */
export function AccountBenefitsView() {
  const { t } = useTranslation('AccountBenefitsView');
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  // The headline is drawn as two texts with a logo between them, so they are joined here to be
  // announced as one title.
  useTitleAnnouncement(`${t('Headline.1')} ${t('Headline.2')}`);

  // Calling leave while rendering only builds the press handler; the dispatch and the event wait
  // for the press.
  const leave = (event: 'LoginViaSSO' | 'CreateNewAccount') => () => {
    dispatch(hideBenefits());
    send(event);
  };

  return (
    <ScrollContainer>
      <Logo variant="horizontal" width={104} height={32} marginBottom={48} />
      <Box marginBottom={48}>
        <Typography variant="headline2" accessibilityRole="header">
          {t('Headline.1')}
        </Typography>
        <Row alignItems="center" gap={8}>
          <Logo width={32} height={32} />
          <Typography variant="headline2">{t('Headline.2')}</Typography>
        </Row>
      </Box>
      <Typography variant="bodyMedium2" marginBottom={16}>
        {t('UnorderedListTitle')}
      </Typography>
      <UnorderedList spacing={5}>
        {reasons.map((reason) => (
          <UnorderedListItem key={reason}>{t(reason)}</UnorderedListItem>
        ))}
      </UnorderedList>
      <Box flex={1} />
      <Box gap={16} marginTop={24}>
        <PrimaryButton onPress={leave('LoginViaSSO')}>{t('ButtonLogin')}</PrimaryButton>
        <SecondaryButton onPress={leave('CreateNewAccount')}>{t('ButtonCreateAccount')}</SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}
