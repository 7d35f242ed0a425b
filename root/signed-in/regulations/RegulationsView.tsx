/*
 * Shows the documents that still await acceptance and collects the consent. All state, from the
 * ticks to the errors and the running request, lives in useRegulations; the view draws it and
 * passes presses back. It does not navigate by itself, since the onboarding machine decides what
 * follows.
 */
import { RegulationsAcceptanceState } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useOpenUrl } from '@/shell/screens';
import { useRegulations } from '@/shell/regulations';
import {
  Box,
  CheckBox,
  CheckboxList,
  DocumentRow,
  PrimaryButton,
  ScrollContainer,
  Tile,
  Typography,
} from '@/ui-kit';

/** What a customer has to accept before the app opens. */
export function RegulationsView() {
  const { t } = useTranslation('RegulationsView');
  const { onOpenDocumentPress } = useOpenUrl();
  const regulations = useRegulations(RegulationsAcceptanceState.NOT_ACCEPTED);
  // The two kinds are accepted differently. The mrn documents are rows that open on a press, with
  // a single checkbox below for all of them. The sv entries each have a tile with a checkbox, but
  // share checkedSV, so two tiles are ticked and marked as wrong together.
  const { mrnRegulations, svRegulations, checkedSV, showSVError, checkedMrn, showMrnError } = regulations;

  // Without mrn documents the margin shrinks from 48 to 12 and their checkbox is left out. With
  // three documents the separator follows indexes 0 and 1, not the last. The button is not
  // disabled while boxes are unticked; the press goes to the hook.
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Subtitle')}</Typography>

      <Box marginVertical={mrnRegulations.length > 0 ? 48 : 12}>
        {mrnRegulations.map((document, index) => (
          <DocumentRow
            key={document.name + document.url}
            document={document}
            showSeparator={index < mrnRegulations.length - 1}
            onPress={(url) => onOpenDocumentPress({ url, displayMode: 'NativeApp' })}
          />
        ))}
      </Box>

      {svRegulations.map(({ id, title, content }) => (
        <Tile key={id} invalid={showSVError} skipSeparator marginBottom={15}>
          <Tile.Body>
            <CheckboxList.Item
              title={title ?? ''}
              description={content}
              checked={checkedSV}
              error={showSVError}
              errorMessage={t('SVWarningMessage')}
              onCheck={regulations.onCheckSV}
            />
          </Tile.Body>
        </Tile>
      ))}

      {mrnRegulations.length > 0 && (
        <CheckBox
          framed
          checked={checkedMrn}
          accessibilityLabel={t('AcceptCheckbox')}
          error={showMrnError}
          errorMessage={t('WarningMessage')}
          onPress={regulations.onCheckMrn}
        >
          <Typography variant="bodyMedium1">{t('AcceptCheckbox')}</Typography>
        </CheckBox>
      )}
      <Box flex={1} minHeight={24} />
      <PrimaryButton isLoading={regulations.isLoadingMutation} onPress={regulations.onPress}>
        {t('Button')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
