/*
 * Shows the steps towards an account as a numbered list, with one button to begin and one to go
 * back. Both buttons only send an event to the login machine, which chooses the next screen.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useLoginActor } from '@/shell/machines';
import { NumberedList } from '@/shell/screens';
import { Box, Center, Logo, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

/** What it takes to have an account. */
export function RegisterAccountInfoView() {
  const { t } = useTranslation('RegisterAccountInfoView');
  // The event names below are the whole contract with the machine: rename one and it must change
  // there too.
  const [, send] = useLoginActor();

  // The `Box` joins the first step's heading and description into one child of the list.
  return (
    <ScrollContainer>
      <Center marginBottom={64}>
        <Logo variant="horizontal" width={222} height={64} />
      </Center>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <NumberedList marginRight={40}>
        <Box>
          <Typography variant="bodyLarge1">{t('FillData')}</Typography>
          <Typography variant="bodySmall1">{t('FillData.Description')}</Typography>
        </Box>
        <Typography variant="bodyLarge1">{t('AcceptRegulations')}</Typography>
      </NumberedList>
      <Box flex={1} />
      <Box gap={16} marginTop={24}>
        <PrimaryButton onPress={() => send('RegisterAccount')}>{t('StartButton')}</PrimaryButton>
        <SecondaryButton onPress={() => send('BACK')}>{t('AlreadyHaveAccountButton')}</SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}
