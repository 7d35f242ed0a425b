export { AccessibilityTabHeader } from './AccessibilityTabHeader';
export { AccessibilityTitle } from './AccessibilityTitle';
export { extractTextFromChildren } from './extractTextFromChildren';
export { HeadlineLevel } from './headlineLevel';
export { ScreenReaderChart } from './ScreenReaderChart';
export { useGivenLines } from './useGivenLines';
export { useScreenDimensions } from './useScreenDimensions';
export { useTitleAnnouncement } from './useTitleAnnouncement';
