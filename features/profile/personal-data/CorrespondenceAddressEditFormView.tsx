/*
 * Draws one input for each field that useCorrespondenceAddressForm describes, with its limit,
 * problem and suggestions. Typing goes to change and leaving a field to check, both by the field's
 * name. Saving stays disabled until the hook reports a change.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { AccountTile } from '@/shell/context';
import { AutoCompleteInput, Box, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { useCorrespondenceAddressForm } from './useCorrespondenceAddressForm';

/** The form for another postal address. */
export function CorrespondenceAddressEditFormView() {
  const { t } = useTranslation('CorrespondenceAddressEditFormView');
  // The rest of the hook's result stays together as form. A field's problem is a translation key,
  // not a text, and is translated where it is shown.
  const { account, fields, ...form } = useCorrespondenceAddressForm();
  // With four fields the first gets a zIndex of 4 and the last of 1, so a list of suggestions
  // covers what follows.
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={8} marginBottom={24}>
        {t('Subtitle')}
      </Typography>
      {account && <AccountTile account={account} />}
      {fields.map(({ name, maxLength, value, problem, suggestions }, position) => (
        <AutoCompleteInput
          key={name}
          // The suggestions of a field lie over the fields below it.
          zIndex={fields.length - position}
          marginBottom={8}
          label={t(`Fields.${name}`)}
          maxLength={maxLength}
          defaultValue={value}
          suggestionsList={suggestions}
          invalid={Boolean(problem)}
          invalidMessage={problem && t(problem)}
          onChangeText={(text) => form.change(name, text)}
          onBlur={() => form.check(name)}
        />
      ))}
      <Box flex={1} minHeight={24} />
      <PrimaryButton disabled={!form.isChanged} isLoading={form.isSaving} onPress={form.save}>
        {t('Save')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
