import { useAppNavigation } from '@/shell/navigation';

/** Back to where the exchange was started from, past all of its screens. */
export function useLeaveExchange() {
  const navigation = useAppNavigation();
  return () => navigation.popTo('AuthenticatedHomeView');
}
