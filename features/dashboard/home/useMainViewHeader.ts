/*
 * Gathers what the home header needs: the client's name in the vocative, the login subtype, the
 * push permission and the bell's press handler. It also runs the follow-up to an automatic login
 * and, on each focus, schedules a fresh check of the permission.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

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
import { checkPermissions } from '@/shell/device';

import { usePostAutomaticLogin } from './usePostAutomaticLogin';

/** A permission that was just given takes a moment to show. */
const PERMISSION_DELAY = 1500;

/** Who is greeted, and what the notifications button opens. */
export function useMainViewHeader() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { data, isLoading } = useGetClientStartupData();
  const permissionEnabled = useAppSelector(isPermissionEnabled);
  usePostAutomaticLogin();
  useFocusEffect(
    useCallback(() => {
      // Leaving the screen within 1.5 seconds cancels the check, and coming back schedules a new
      // one.
      const timer = setTimeout(() => void checkPermissions(), PERMISSION_DELAY);
      return () => clearTimeout(timer);
    }, []),
  );

  return {
    isLoading,
    isIndividualFormLogin: useAppSelector(selectSsoLoginSubtype) === SSOLoginSubtype.INDIVIDUAL,
    clientName: data?.firstname?.vocative,
    permissionEnabled,
    openNotification: () => {
      // Comes before the choice of screen, so a press marks the notifications as seen even when
      // the permission is missing.
      dispatch(setNotificationAsSeen());
      if (permissionEnabled) {
        navigation.navigate('CustomerServiceInboxView', { initialTab: 'messages', source: 'app' });
      } else {
        navigation.navigate('EnableNotificationView');
      }
    },
  };
}
