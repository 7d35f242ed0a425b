/*
 * Edits the name of one agreement and goes back after saving or cancelling. The input starts from
 * the local state and reports each change to it, and the name reaches saveAgreementName only on
 * saving, so cancelling drops the edit.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAgreementName } from '@/shell/context';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { Box, Input, PrimaryButton, ScrollContainer, SecondaryButton } from '@/ui-kit';

const LONGEST_NAME = 16;

/** The customer's own name for an instalment agreement. Without one it is called as before. */
export function InstallmentsRenameView({ route }: ScreenProps<'InstallmentsRenameView'>) {
  const { agreementId } = route.params;
  const { t } = useTranslation('InstallmentsRenameView');
  const navigation = useAppNavigation();
  const { getAgreementName, saveAgreementName } = useAgreementName();
  // The empty string stands in when no name is returned, so that the trimming below has a string
  // to work on.
  const [name, setName] = useState(getAgreementName(agreementId, t('DefaultName')) ?? '');
  // Spaces at either end do not count, as saving trims them too: 16 letters and a space pass, 17
  // letters do not. An empty field passes and is saved as an empty string.
  const isTooLong = name.trim().length > LONGEST_NAME;

  const save = () => {
    saveAgreementName(agreementId, name.trim());
    navigation.goBack();
  };

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <Input
        label={t('InputTitle')}
        defaultValue={name}
        onChangeText={setName}
        invalid={isTooLong}
        invalidMessage={t('NameTooLongMessage')}
      />
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton disabled={isTooLong} onPress={save}>
        {t('Save')}
      </PrimaryButton>
      <SecondaryButton marginTop={16} onPress={() => navigation.goBack()}>
        {t('Cancel')}
      </SecondaryButton>
    </ScrollContainer>
  );
}
