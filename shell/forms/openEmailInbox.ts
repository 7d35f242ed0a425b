import { openMailApp } from '@/platform/appLinks';

/** Opens the mail app. Where there is none, the customer stays where he is. */
export const openEmailInbox = () =>
  openMailApp().catch((error: unknown) => console.info('OpenEmailbox >', error));
