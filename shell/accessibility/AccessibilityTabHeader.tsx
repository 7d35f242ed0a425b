import { useScreenReader } from '@/platform/accessibility';
import { Typography, type TypographyProps } from '@/ui-kit';

/** Names the page of a tab to those who cannot see which tab is chosen. */
export function AccessibilityTabHeader(props: TypographyProps) {
  const { isScreenReaderEnabled } = useScreenReader();
  if (!isScreenReaderEnabled) return null;
  return <Typography variant="bodyLarge2" accessibilityRole="header" {...props} />;
}
