import { useEffect, useEffectEvent, useRef } from 'react';

import { useChangeContext } from '@/core/accounts';
import { selectContext, useAppStore } from '@/core/store';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { type HelpChannel, useContactTokenMutation } from '../contactToken';
import { useHelpPages } from './useHelpPages';

/** Opens a channel of customer care about the number or agreement that the customer acts on. */
export function useContactChannel(formId?: string) {
  const navigation = useAppNavigation();
  const store = useAppStore();
  const { setContext } = useChangeContext();
  const pages = useHelpPages();
  const chosen = useRef<HelpChannel>(undefined);
  const { submit, isSubmitting } = useSubmission(useContactTokenMutation(), {
    whenAway: 'dropped',
    onDone: ({ url }, { channel }) => pages.openChannel(channel, url),
    onFailed: (_error, { channel }) => pages.openChannel(channel),
  });

  const openChannel = (channel: HelpChannel) => {
    const { msisdn, agreementId } = selectContext(store.getState());
    if (msisdn || agreementId) submit({ msisdn, agreementId, channel, formId });
  };

  // The choice counts only after its screen has closed.
  const openChosen = useEffectEvent(() => {
    const channel = chosen.current;
    chosen.current = undefined;
    if (channel) openChannel(channel);
  });
  useEffect(() => navigation.addListener('focus', () => openChosen()), [navigation]);

  return {
    isLoading: isSubmitting,
    openChannel,
    /** Lets the customer choose first what it is about. Turning back there opens nothing. */
    openAfterChoice: (channel: HelpChannel) =>
      navigation.navigate('SelectContextView', {
        disableAnimation: true,
        onClose: (choice) => {
          setContext(choice);
          chosen.current = channel;
        },
      }),
  };
}
