import { useEffect, useEffectEvent, useRef } from 'react';

import { type ContextChoice, useAccounts, useChangeContext } from '@/core/accounts';
import { selectContext, useAppStore } from '@/core/store';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { type HelpChannel, useContactTokenMutation } from '../contactToken';
import { useHelpPages } from './useHelpPages';

export interface ContactOptions {
  /** What the customer came from, where that matters to the contact centre. */
  formId?: string;
  /** The screen is about one number, whichever the customer would like to talk about. */
  keepsNumber?: boolean;
}

/** Opens a channel of customer care about a number or an agreement: the one that the customer acts on, or chooses. */
export function useContactChannel({ formId, keepsNumber = false }: ContactOptions = {}) {
  const navigation = useAppNavigation();
  const store = useAppStore();
  const { setContext, msisdns, agreements } = useChangeContext();
  const { isLoading } = useAccounts();
  const pages = useHelpPages();
  const chosen = useRef<{ channel: HelpChannel; about: ContextChoice }>(undefined);
  const { submit, isSubmitting } = useSubmission(useContactTokenMutation(), {
    whenAway: 'dropped',
    onDone: ({ url }, { channel }) => pages.openChannel(channel, url),
    onFailed: (_error, { channel }) => pages.openChannel(channel),
  });

  // The choice counts only after its screen has closed.
  const openChosen = useEffectEvent(() => {
    if (!chosen.current) return;
    const { channel, about } = chosen.current;
    chosen.current = undefined;
    submit({ [about.type === 'msisdn' ? 'msisdn' : 'agreementId']: about.value, channel, formId });
  });
  useEffect(() => navigation.addListener('focus', () => openChosen()), [navigation]);

  return {
    isLoading: isSubmitting,
    openChannel: (channel: HelpChannel) => {
      const { msisdn, agreementId } = selectContext(store.getState());
      if (msisdn || agreementId) submit({ msisdn, agreementId, channel, formId });
    },
    /** Lets the customer choose first what it is about. Turning back there opens nothing. */
    openAfterChoice: (channel: HelpChannel) => {
      // Who has no number, or cannot see it now, may need help the most.
      if (!isLoading && msisdns.length + agreements.length === 0) return pages.openChannel(channel);
      navigation.navigate('SelectContextView', {
        disableAnimation: true,
        onClose: (about) => {
          if (!keepsNumber) setContext(about);
          chosen.current = { channel, about };
        },
      });
    },
  };
}
