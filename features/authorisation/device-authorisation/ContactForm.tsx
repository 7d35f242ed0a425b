/*
 * Lays out the contact form that the three device authorisation views share. It keeps no state:
 * `contact` brings the field's value and errors, and the callbacks decide what happens next. The
 * contact type and `isFirst` choose the texts.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, InvalidMessage, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { ContactField } from './ContactField';
import type { useCommonTrustedDevice } from './useCommonTrustedDevice';
import { useTrustedDeviceTitle } from './useTrustedDeviceTitle';

interface ContactFormProps {
  contact: ReturnType<typeof useCommonTrustedDevice>;
  /**
   * Takes the title from `Title.<type>.FIRST_AUTHORIZATION` and leaves out the subtitle.
   */
  isFirst?: boolean;
  /**
   * Locks the field only; the main button still works, so a code can be sent to the contact shown.
   */
  isReadOnly?: boolean;
  /**
   * Also disables the second button and ignores a submit from the keyboard, which would otherwise
   * start another request while one is running.
   */
  isLoading: boolean;
  onNextPress: () => void;
  /** Offers the other kind of contact. */
  onChangeContactType?: () => void;
}

/** The first screen of each case: where the code will go. */
export function ContactForm({
  contact,
  isFirst = false,
  isReadOnly = false,
  isLoading,
  onNextPress,
  onChangeContactType,
}: ContactFormProps) {
  const { t } = useTranslation('TrustedDeviceAuthorizationView');
  // Part of the translation keys, so a further type needs a title, a first-authorisation title and
  // a button text.
  const { contactType } = contact;
  useTrustedDeviceTitle();

  return (
    <ScrollContainer>
      <AccessibilityTitle>
        {t(isFirst ? `Title.${contactType}.FIRST_AUTHORIZATION` : `Title.${contactType}`)}
      </AccessibilityTitle>
      {!isFirst && (
        <Typography variant="bodyMedium1" marginTop={16}>
          {t('SubTitle')}
        </Typography>
      )}
      <Box marginTop={32} marginBottom={24}>
        <ContactField contact={contact} isReadOnly={isReadOnly} onSubmit={() => isLoading || onNextPress()} />
        {contact.accountBlocked && <InvalidMessage isInvalid>{t('Error.AccountBlocked')}</InvalidMessage>}
      </Box>
      <Box flex={1} />
      <Box gap={16}>
        <PrimaryButton isLoading={isLoading} onPress={onNextPress}>
          {t('Next')}
        </PrimaryButton>
        {onChangeContactType && (
          <SecondaryButton disabled={isLoading} onPress={onChangeContactType}>
            {t(`ContactType.Button.${contactType}`)}
          </SecondaryButton>
        )}
      </Box>
    </ScrollContainer>
  );
}
