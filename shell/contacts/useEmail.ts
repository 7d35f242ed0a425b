import { openMailApp, openUrl } from '@/platform/appLinks';

const onEmailPost = (address: string) =>
  openUrl(`mailto:${encodeURIComponent(address).replace('%40', '@')}`).catch(() => undefined);

const openMailInbox = () => openMailApp().catch((error: unknown) => console.error('OpenEmailBox >', error));

/** The ways to the customer's mail app. A device without one stays where it is. */
export const useEmail = () => ({ onEmailPost, openMailInbox });
