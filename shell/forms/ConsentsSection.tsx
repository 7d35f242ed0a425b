/*
 * Draws a form's consents as a checklist in one tile and passes every tick to the hook that owns
 * the state. Nothing is kept here: ticks leave through onConsentCheck and checkAll, and the
 * changed list comes back with the next render. The tile's invalid mark and the note below it both
 * follow requiredConsentsValid, so they come and go together.
 */
import { useTranslation } from '@/core/i18n';
import { Box, CheckboxList, Tile } from '@/ui-kit';

import { InvalidNote } from './InvalidNote';
import type { ConsentChecks, FormConsent } from './useConsents';

interface ConsentsSectionProps<Consent extends FormConsent> {
  consentsHook: ConsentChecks<Consent>;
  selectAllTitle: string;
  selectAllDescription?: string;
}

/** The consents of a form, one box each, and one for all of them. */
export function ConsentsSection<Consent extends FormConsent>({
  consentsHook,
  selectAllTitle,
  selectAllDescription,
}: ConsentsSectionProps<Consent>) {
  const { t } = useTranslation('common');
  const { consents, requiredConsentsValid, isCheckedAll, checkAll, onConsentCheck } = consentsHook;
  // Before a list is set, or when it is empty, nothing is drawn, so the form shows no bare "select
  // all" box.
  if (consents.length === 0) return null;

  return (
    <Box marginBottom={64}>
      <Tile invalid={!requiredConsentsValid}>
        <Tile.Header>
          <CheckboxList
            flex={1}
            allowSelectAll
            allSelected={isCheckedAll}
            onSelectAll={checkAll}
            selectAllTitle={selectAllTitle}
            selectAllDescription={selectAllDescription}
          >
            {consents.map((consent) => (
              <CheckboxList.Item
                key={consent.id}
                title={consent.title}
                description={consent.content}
                checked={consent.checked}
                required={consent.required}
                data={consent}
                onCheck={onConsentCheck}
              />
            ))}
          </CheckboxList>
        </Tile.Header>
      </Tile>
      <InvalidNote>{requiredConsentsValid ? undefined : t('Consents.Invalid')}</InvalidNote>
    </Box>
  );
}
