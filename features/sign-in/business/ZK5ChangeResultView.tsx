import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

import { useBusinessSSOLogin } from './useBusinessSSOLogin';

/** Whether the new customer code holds, or that the old one is blocked. */
export function ZK5ChangeResultView() {
  const { t } = useTranslation('ZK5ChangeResultView');
  const [state] = useLoginActor();
  const { loginViaSso, goToLoginPage, isLoading } = useBusinessSSOLogin();
  // The machine goes on while this screen waits for the session.
  const [isSuccess] = useState(() => state.matches('ZK5ChangeResultView.Success'));
  const [isBlocked] = useState(() => state.matches('ZK5ChangeResultView.Blockade'));
  const outcome = isSuccess ? 'Success' : 'Error';
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={isSuccess} />}
      title={t(isBlocked ? 'Title.Error.Blockade' : `Title.${outcome}`)}
      button={t(`Action.${outcome}`)}
      isLoading={isLoading}
      onPress={isSuccess ? () => loginViaSso() : goToLoginPage}
    >
      {t(`Description.${outcome}`)}
    </ResultScreen>
  );
}
