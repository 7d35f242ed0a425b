import { dropTappedMessages, isNextCustomer, logIn, store, updateUserAppId } from '@/core/store';
import { clearTraces } from '@/platform/traces';
import { addBackgroundNotification } from '@/shell/inbox';

/** Opens the session for its customer. Messages that wait for the app came for the last one, and are filed first. */
export async function openSession(userId: string) {
  await addBackgroundNotification().catch((error: unknown) =>
    console.warn('Messages from the background could not be moved', error),
  );
  if (isNextCustomer(store.getState(), userId)) {
    store.dispatch(dropTappedMessages());
    await clearTraces().catch((error: unknown) =>
      console.warn('What the last customer left could not be removed', error),
    );
  }
  store.dispatch(updateUserAppId(userId));
  store.dispatch(logIn());
}
