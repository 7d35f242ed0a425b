import { useState } from 'react';

import { useOnboardingActor } from '@/shell/machines';

import { AgreementForm } from './AgreementForm';
import { AgreementMethod } from './AgreementMethod';

/** Adding an instalment agreement: first how to find it, then its data. */
export function AddSSOInstallmentsView() {
  const [state] = useOnboardingActor();
  // The machine goes on while a page lies on top.
  const [isForm] = useState(() => state.matches('SSOAuthorizationProcess.AddSSOInstallmentsView.Form'));
  return isForm ? <AgreementForm /> : <AgreementMethod />;
}
