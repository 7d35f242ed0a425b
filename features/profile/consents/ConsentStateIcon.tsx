/*
 * Draws a blank circle for a consent without an answer, and otherwise a tick that is enabled only
 * when the consent is given.
 */
import { useTranslation } from '@/core/i18n';
import { BlankCircle, Box, CircledTickIcon } from '@/ui-kit';

import type { ConsentState } from './api';

/** Whether a consent is given, as a sign and in words. */
export function ConsentStateIcon({ state, size = 36 }: { state: ConsentState; size?: number }) {
  // The spoken label is looked up by state, so a new state needs its own text here too.
  const { t } = useTranslation('accessible');
  return (
    <Box accessibilityRole="image" accessibilityLabel={t(`ManageConsents.${state}`)}>
      {state === 'no_info' ? (
        <BlankCircle width={size} height={size} />
      ) : (
        <CircledTickIcon width={size} height={size} enabled={state === 'selected'} />
      )}
    </Box>
  );
}
