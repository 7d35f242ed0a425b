import { whenFree } from '../navigation/heldScreen';
import { useAppNavigation, type Routes } from '../navigation/routes';
import { useNotificationNavigation } from './useNotificationNavigation';

/** Opens what a tapped message leads to: its link, or else the list of messages. Both wait for a held screen. */
export function useTappedMessage() {
  const navigation = useAppNavigation();
  const { handleDeeplink } = useNotificationNavigation();
  return (link?: string, source?: NonNullable<Routes['CustomerServiceInboxView']>['source']) => {
    if (link) handleDeeplink(link);
    else whenFree(() => navigation.navigate('CustomerServiceInboxView', { initialTab: 'messages', source }));
  };
}
