import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useContactUnreadEmailCount } from '@/features/care';

/** Whether the contact centre has written. Asked again each time that the home area comes to the front. */
export function useHasNewMail() {
  const { data, refetch } = useContactUnreadEmailCount();
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
  return (data?.total ?? 0) > 0;
}
