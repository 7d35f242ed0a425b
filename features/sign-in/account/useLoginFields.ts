/*
 * Holds the typed login and password together with their messages. Editing a field clears only its
 * own message, while a check replaces both and speaks them. The check takes its values as
 * arguments instead of reading the state, so credentials that were never typed pass the same test.
 */
import { useState } from 'react';

import type { CompanyContext, SSOLoginSubtype } from '@/core/store';
import { announce } from '@/platform/accessibility';

import { checkCredentials, type FieldMessages } from './checkCredentials';

/** What the customer types, and what is wrong with it. */
export function useLoginFields(companyContext: CompanyContext, lastLogin: string) {
  const [fields, setFields] = useState({ login: lastLogin, password: '' });
  const [messages, setMessages] = useState<FieldMessages>({});
  const [company, setCompany] = useState(companyContext);

  // Another company's account has a login of its own.
  if (company !== companyContext) {
    // Setting state during render makes React render again before the old login is shown. The new
    // company must be stored, or the condition would stay true and the render would loop. The
    // typed password is kept.
    setCompany(companyContext);
    setFields({ ...fields, login: lastLogin });
    setMessages({});
  }

  const setLoginError = (loginError?: string) => setMessages((before) => ({ ...before, loginError }));

  return {
    ...fields,
    ...messages,
    setLoginError,
    onLoginChange: (login: string) => {
      setFields((before) => ({ ...before, login }));
      setLoginError();
    },
    onPasswordChange: (password: string) => {
      setFields((before) => ({ ...before, password }));
      setMessages(({ loginError }) => ({ loginError }));
    },
    /** Shows and speaks what is wrong; true when nothing is. */
    check: (login: string, password: string, subtype: SSOLoginSubtype) => {
      const found = checkCredentials(login, password, subtype);
      // Doubles as the verdict: without messages the joined text is empty, so nothing is spoken
      // and the check returns true.
      const spoken = [found.passwordError, found.loginError].filter(Boolean).join(', ');
      setMessages(found);
      if (spoken) announce(spoken, { queue: true });
      return !spoken;
    },
  };
}
