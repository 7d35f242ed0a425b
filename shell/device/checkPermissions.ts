import { isPermissionEnabled, setPermission, store } from '@/core/store';
import { getPermission } from '@/platform/push';

/** Takes over what the customer has set in the system since the last time. */
export async function checkPermissions() {
  try {
    const isEnabled = (await getPermission()) === 'granted';
    if (isEnabled !== isPermissionEnabled(store.getState())) store.dispatch(setPermission(isEnabled));
  } catch (error) {
    console.warn('The permission for notifications cannot be read', error);
  }
}
