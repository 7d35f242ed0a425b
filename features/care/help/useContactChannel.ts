import { useEffect, useEffectEvent, useRef } from 'react';

import { selectContext, store } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

import { useContactTokenMutation } from '../api/contactToken';
import { useHelpPages, type HelpChannel } from './useHelpPages';

/** Opens a channel of customer care about the number or agreement that the customer acts on. */
export function useContactChannel(formId?: string) {
  const navigation = useAppNavigation();
  const token = useContactTokenMutation();
  const pages = useHelpPages();
  const chosen = useRef<HelpChannel>(undefined);

  const openChannel = (channel: HelpChannel) => {
    const { msisdn, agreementId } = selectContext(store.getState());
    if (!msisdn && !agreementId) return;
    token.mutate(
      { msisdn, agreementId, channel, formId },
      {
        onSuccess: ({ url }) => pages.openChannel(channel, url),
        onError: () => pages.openChannel(channel),
      },
    );
  };

  // The choice counts only after its screen has closed.
  const openChosen = useEffectEvent(() => {
    const channel = chosen.current;
    chosen.current = undefined;
    if (channel) openChannel(channel);
  });
  useEffect(() => navigation.addListener('focus', () => openChosen()), [navigation]);

  return {
    isLoading: token.isLoading,
    openChannel,
    /** Lets the customer choose first what it is about. Turning back there opens nothing. */
    openAfterChoice: (channel: HelpChannel) =>
      navigation.navigate('SelectContextView', {
        disableAnimation: true,
        onClose: () => {
          chosen.current = channel;
        },
      }),
  };
}
