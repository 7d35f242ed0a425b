export type { EventPublisher } from './createEventPublisher';
export type * from './eventTypes';
export { getRedirectInfo, publishNotificationClickEvent } from './notificationClick';
export { useEventPublisher, useEventsMutation } from './useEventPublisher';
export { useSessionTimeMutation } from './useSessionTimeMutation';
