/*
 * Lists the consents as checkboxes, with a placeholder while they load. The ticks live with the
 * caller: a press reports the new value and the consent, and the caller passes down a changed
 * list.
 */
import { useTranslation } from '@/core/i18n';
import { Box, CheckboxList, SkeletonCheckboxDoubleRow, Tile, Typography } from '@/ui-kit';

import type { RegistrationConsent } from './useRegistrationConsents';

interface RegistrationConsentsProps {
  isLoading: boolean;
  consents: RegistrationConsent[];
  /**
   * The second argument is the object given to the item as `data`, so the caller need not look it
   * up.
   */
  onConsentCheck: (checked: boolean, consent: RegistrationConsent) => void;
}

/** What the customer may agree to, and must where it is required. */
export function RegistrationConsents({ isLoading, consents, onConsentCheck }: RegistrationConsentsProps) {
  const { t } = useTranslation('ConfirmConsentsView');
  if (isLoading) return <SkeletonCheckboxDoubleRow marginTop={20} marginBottom={30} />;
  // Comes after the loading test, so a list that is empty only because it is loading still shows
  // the placeholder.
  if (consents.length === 0) return null;

  // A consent without `checked` is drawn unticked, and one without a title gets an empty one.
  return (
    <Box marginTop={20}>
      <Typography variant="bodyMedium1" marginBottom={16}>
        {t('TitleConsent')}
      </Typography>
      {consents.map((consent) => (
        <Tile key={consent.id} skipSeparator marginBottom={15} invalid={consent.invalid}>
          <Tile.Body>
            <CheckboxList.Item
              title={consent.title ?? ''}
              description={consent.content}
              checked={consent.checked ?? false}
              required={consent.required}
              data={consent}
              onCheck={onConsentCheck}
              error={consent.invalid}
              errorMessage={t('Consent.ErrorMessage')}
            />
          </Tile.Body>
        </Tile>
      ))}
    </Box>
  );
}
