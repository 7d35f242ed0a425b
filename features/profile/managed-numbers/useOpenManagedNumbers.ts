import { useFeatureFlag } from '@/core/flags';
import { useAppNavigation } from '@/shell/navigation';

import { useManageNumbersDataActor } from './useManageNumbersDataActor';

/** The way from the sharing of a number to those that are shared already, where the customer has one. */
export function useOpenManagedNumbers() {
  const { navigate } = useAppNavigation();
  const [, , { restart }] = useManageNumbersDataActor();
  const { showMsisdnManagement } = useFeatureFlag();
  if (!showMsisdnManagement) return undefined;
  return () => {
    restart();
    navigate('ManageNumbersGroup', { source: 'SharingFlow' });
  };
}
