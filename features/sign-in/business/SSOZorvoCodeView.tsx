import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { MultiInput, ScrollContainer } from '@/ui-kit';

import { useZorvoCodeSso, zorvoCodeLength } from './useZorvoCodeSso';

/** Choosing a new customer code, and typing it again. */
export function SSOZorvoCodeView() {
  const { t } = useTranslation('SSOZorvoCodeView');
  const { isScreenReaderEnabled } = useScreenReader();
  const { isConfirming, isInvalid, isSubmitting, validateAndNavigate } = useZorvoCodeSso();
  // The text has a line break of its own, which leaves one word on a line where the screen is narrow.
  const title = t(isConfirming ? 'Title.CONFIRMED' : 'Title.NEW').replace(/\s+/g, ' ');
  return (
    <ScrollContainer>
      <AccessibilityTitle>{title}</AccessibilityTitle>
      <MultiInput
        marginTop={48}
        label={t('Label')}
        inputs={zorvoCodeLength}
        onSubmit={validateAndNavigate}
        invalid={isInvalid}
        invalidMessage={t('ZorvoCode.Error')}
        disabled={isSubmitting}
        isScreenReaderEnabled={isScreenReaderEnabled}
      />
    </ScrollContainer>
  );
}
