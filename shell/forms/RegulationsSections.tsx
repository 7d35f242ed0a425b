/*
 * Lists the documents attached to a form's consents and puts one checkbox under them that stands
 * for all the consents. A press on a document opens its address through useOpenUrl, while a press
 * on the box goes to checkAll of the hook that holds the ticks. The same hook says whether a
 * required consent is lacking, which marks the tile and shows the note.
 */
import { useTranslation } from '@/core/i18n';
import { Box, CheckBox, DocumentTile, Tile, Typography } from '@/ui-kit';

import { useOpenUrl } from '../screens/useOpenUrl';
import { InvalidNote } from './InvalidNote';
import type { ConsentChecks, FormConsent } from './useConsents';

interface RegulationsSectionsProps<Consent extends FormConsent> {
  /**
   * onConsentCheck is left out because consents are not ticked one by one here.
   */
  consentsHook: Pick<
    ConsentChecks<Consent>,
    'consents' | 'checkAll' | 'isCheckedAll' | 'requiredConsentsValid'
  >;
  documentsAcceptCheckboxTitle: string;
  /** The price list holds the rules: there is nothing to accept here. */
  priceListIncludesRegulation?: boolean;
}

/** The documents behind a form, and one box that accepts them all. */
export function RegulationsSections<Consent extends FormConsent>({
  consentsHook,
  documentsAcceptCheckboxTitle,
  priceListIncludesRegulation = false,
}: RegulationsSectionsProps<Consent>) {
  const { t } = useTranslation('common');
  const { onOpenDocumentPress } = useOpenUrl();
  const { consents, requiredConsentsValid, isCheckedAll, checkAll } = consentsHook;
  // One text serves both the note and the label of the checkbox, so a screen reader hears the
  // problem on the control itself.
  const problem = requiredConsentsValid ? undefined : t('Regulations.Invalid');

  // Comes before the check for an empty list, so this text shows even when there are no consents.
  if (priceListIncludesRegulation) {
    return <Typography variant="bodyMedium1">{t('Regulations.EmptyDocuments')}</Typography>;
  }
  if (consents.length === 0) return null;

  // Consents without documents add no tile. The key includes the position because two consents may
  // link to the same address. When only some consents are ticked, isCheckedAll is false, so a
  // press ticks them all.
  return (
    <Box marginBottom={12}>
      {consents
        .flatMap(({ documents = [] }) => documents)
        .map(({ name, url }, index) => (
          <DocumentTile
            key={`${index} ${url}`}
            name={name}
            url={url}
            displayMode="NativeApp"
            onPress={(address, displayMode) => onOpenDocumentPress({ url: address, displayMode })}
          />
        ))}
      <Tile invalid={!requiredConsentsValid}>
        <Tile.Header>
          <Box flex={1}>
            <CheckBox
              checked={isCheckedAll}
              onPress={() => checkAll(!isCheckedAll)}
              accessibilityLabel={`${documentsAcceptCheckboxTitle} ${t('accessible:Required')} ${problem ?? ''}`}
            >
              <Typography variant="bodyMedium1">{documentsAcceptCheckboxTitle}</Typography>
            </CheckBox>
          </Box>
        </Tile.Header>
      </Tile>
      <InvalidNote silent>{problem}</InvalidNote>
    </Box>
  );
}
