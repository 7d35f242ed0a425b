import { logIn, store, updateUserAppId } from '@/core/store';
import { addBackgroundNotification } from '@/shell/inbox';

/** Opens the session for its customer. Messages that wait for the app came for the last one, and are filed first. */
export async function openSession(userId: string) {
  await addBackgroundNotification().catch((error: unknown) =>
    console.warn('Messages from the background could not be moved', error),
  );
  store.dispatch(updateUserAppId(userId));
  store.dispatch(logIn());
}
