/*
 * Renders the consents of a lead form as checkboxes, with one box that ticks or clears them all.
 * It keeps no state: what is ticked or refused lives in useLeadConsents, whose result comes in as
 * checks and whose handlers go on to the list. A refusal marks the tile invalid and puts the error
 * below it; the count of attempts serves as the note's key, so a new attempt mounts it anew even
 * when the text is the same.
 */
import { useTranslation } from '@/core/i18n';
import { InvalidNote } from '@/shell/forms';
import { Box, CheckboxList, Tile, Typography } from '@/ui-kit';

import type { LeadConsentChecks } from './useLeadConsents';

/** The consents to a call, folded away under one box for all of them. */
export function LeadConsents({ checks }: { checks: LeadConsentChecks }) {
  const { t } = useTranslation('LeadFormView');
  return (
    <Box marginBottom={24}>
      <Tile invalid={checks.isRefused}>
        <Tile.Header>
          <CheckboxList
            flex={1}
            allowSelectAll
            allSelected={checks.isSelectedAll}
            onSelectAll={checks.selectAll}
            selectAllTitle={t('SelectAllTitle')}
            selectAllDescription={t('SelectAllDescription')}
          >
            {checks.consents.map((consent) => (
              <CheckboxList.Item
                key={consent.id}
                title={consent.title}
                description={consent.content}
                checked={checks.isChecked(consent)}
                required={consent.required}
                data={consent}
                onCheck={checks.selectConsent}
              />
            ))}
            <Typography variant="bodySmall1" marginBottom={16}>
              {t('Clause')}
            </Typography>
          </CheckboxList>
        </Tile.Header>
      </Tile>
      {/* Each attempt to send is answered aloud, the second one too. */}
      <InvalidNote key={checks.attempts}>{checks.isRefused ? t('ConsentError') : undefined}</InvalidNote>
    </Box>
  );
}
