/*
 * Drives the removal of one device: the question, the DELETE request, the check after a failure
 * and the way back. Confirming submits the id; success leaves the screen, and a failure that the
 * refetched list does not disprove shows the default alert. Removing the device in use adds a
 * logout before the submission counts as done.
 */
import { useTranslation } from '@/core/i18n';
import { selectDeviceId, useAppSelector } from '@/core/store';
import { showSystemAlert } from '@/platform/alert';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { useLogout } from '@/shell/session';

import { nameOf, useDeleteTrustedDeviceMutation, useGetTrustedDevicesQuery, type TrustedDevice } from './api';

/** Takes a device from the trusted ones, after a question. Whoever removes this one is signed out. */
export function useTrustedDeviceDetails(device: TrustedDevice) {
  const { id, type } = device;
  const deviceName = nameOf(device);
  const { t } = useTranslation('TrustedDevicesDetailsView');
  const navigation = useAppNavigation();
  const { showDefaultAlert } = useAlert();
  const { waitForLogout } = useLogout();
  const { refetch } = useGetTrustedDevicesQuery();
  const { key, run: remove } = useDeleteTrustedDeviceMutation();
  const isThisDevice = useAppSelector(selectDeviceId) === id;

  // Only a list that came and lacks the id counts as proof. Without data or devices the chain
  // yields undefined, which is not false, so the caller rethrows its error.
  const isGone = async () => {
    const { data } = await refetch();
    return data?.devices?.some((one) => one.id === id) === false;
  };

  const { submit, isSubmitting } = useSubmission(
    {
      key,
      run: async (removed: string) => {
        try {
          await remove(removed);
        } catch (error) {
          // The answer may be lost, or another phone have been quicker.
          if (!(await isGone())) throw error;
        }
        // Awaited inside the submission, so onDone goes back only after the logout has finished.
        if (isThisDevice) await waitForLogout();
      },
    },
    { holds: true, onDone: () => navigation.goBack(), onFailed: showDefaultAlert },
  );

  return {
    isLoadingRemoveDevice: isSubmitting,
    removeTrustedDevice: () =>
      showSystemAlert(t(`Alert.Title.${type}`, { deviceName }), t(`Alert.Description.${type}`), [
        { text: t('Alert.Button.Dismiss'), style: 'cancel' },
        { text: t(`Alert.Button.${type}`), onPress: () => submit(id) },
      ]),
  };
}
