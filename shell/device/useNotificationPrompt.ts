import { AppState } from 'react-native';

import { useEventPublisher } from '@/core/events';
import { openAppSettings } from '@/platform/appLinks';
import { apiLevel } from '@/platform/deviceInfo';
import { requestPermission } from '@/platform/push';

import { useFlowServices } from '../machines/flowMachines';
import { useAppNavigation } from '../navigation/routes';
import { checkPermissions } from './checkPermissions';
import { checkFirebaseId } from './useFirebaseDeviceId';

/** From this level on, Android shows its settings beside the app instead of in its place. */
const SETTINGS_BESIDE_APP = 29;

const untilActive = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

async function letCustomerAllow() {
  await openAppSettings();
  if (apiLevel < SETTINGS_BESIDE_APP) await untilActive();
}

/** The answers to the invitation to allow notifications. */
export function useNotificationPrompt() {
  const navigation = useAppNavigation();
  const { setupService } = useFlowServices();
  const { publishPushNotificationButtonEvent } = useEventPublisher();

  const report = (action: 'enabled' | 'disabled') =>
    publishPushNotificationButtonEvent('push_notifications_after_button_click', action);

  const close = () => {
    // During the onboarding the machine knows what comes next.
    if (setupService.getState().matches('EnableNotificationOnStartView')) setupService.send('Next');
    else navigation.goBack();
  };

  const ask = async () => {
    try {
      if ((await requestPermission()) !== 'granted') {
        await letCustomerAllow().catch(() => console.warn('The settings of the app cannot be opened'));
      }
    } catch (error) {
      console.error('The permission for notifications cannot be asked for', error);
      return false;
    }
    await Promise.all([checkPermissions(), checkFirebaseId()]);
    return true;
  };

  return {
    enableNotification: async () => {
      if (!(await ask())) return;
      close();
      report('enabled');
    },
    disableNotification: () => {
      close();
      report('disabled');
    },
    /** For a screen that has more to say than the invitation: it stays open. */
    enableNotificationHere: async () => {
      if (await ask()) report('enabled');
    },
  };
}
