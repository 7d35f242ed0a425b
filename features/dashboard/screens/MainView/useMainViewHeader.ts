/*
 * Brings together what the header of the main view needs from the startup data and the store.
 * Mounting it also runs `usePostAutomaticLogin`, whose result is not used here. Until the data is
 * there, `clientName` is undefined.
 */
import { useGetClientStartupData } from '@/core/api';
import {
  isPermissionEnabled,
  selectSsoLoginSubtype,
  setNotificationAsSeen,
  SSOLoginSubtype,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

import { usePostAutomaticLogin } from './usePostAutomaticLogin';

/** Who is greeted, and what the notifications button opens. */
export function useMainViewHeader() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { data, isLoading } = useGetClientStartupData();
  const permissionEnabled = useAppSelector(isPermissionEnabled);
  usePostAutomaticLogin();

  return {
    isLoading,
    isIndividualFormLogin: useAppSelector(selectSsoLoginSubtype) === SSOLoginSubtype.INDIVIDUAL,
    clientName: data?.firstname?.vocative,
    permissionEnabled,
    // Notifications count as seen whichever screen follows. With the permission the inbox opens at
    // its messages; without it, the screen for enabling notifications.
    openNotification: () => {
      dispatch(setNotificationAsSeen());
      if (permissionEnabled) {
        navigation.navigate('CustomerServiceInboxView', { initialTab: 'messages', source: 'app' });
      } else {
        navigation.navigate('EnableNotificationView');
      }
    },
  };
}
