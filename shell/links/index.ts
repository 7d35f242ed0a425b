export { leadsSomewhere } from './appLink';
export { useNotificationNavigation } from './useNotificationNavigation';
