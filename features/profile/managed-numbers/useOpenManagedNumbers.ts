import { useFeatureFlag } from '@/core/flags';
import { useAppNavigation } from '@/shell/navigation';

/** The way from the sharing of a number to those that are shared already, where the customer has one. */
export function useOpenManagedNumbers() {
  const { navigate } = useAppNavigation();
  const { showMsisdnManagement } = useFeatureFlag();
  if (!showMsisdnManagement) return undefined;
  return () => navigate('ManageNumbersGroup', { source: 'SharingFlow' });
}
