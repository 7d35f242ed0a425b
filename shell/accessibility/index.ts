export { AccessibilityTitle } from './AccessibilityTitle';
export { useTitleAnnouncement } from './useTitleAnnouncement';
