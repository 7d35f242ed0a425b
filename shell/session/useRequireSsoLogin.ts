import { t } from '@/core/i18n';
import { LoginType, selectCurrentLoginContext, store } from '@/core/store';
import { showSystemAlert } from '@/platform/alert';

import { useLogout } from './useLogout';

/** For functions that want a customer who has signed in with the account, not by the mobile network alone. */
export function useRequireSsoLogin() {
  const { onLogoutToForm } = useLogout();

  const askForLogin = () =>
    showSystemAlert(t('RequireSsoLoginAlert:Title'), t('RequireSsoLoginAlert:Message'), [
      { text: t('RequireSsoLoginAlert:ButtonClose') },
      { text: t('RequireSsoLoginAlert:ButtonLogin'), onPress: () => onLogoutToForm() },
    ]);

  return {
    /** The same function, which tells whoever has to sign in first instead of running. */
    requireSSoLogin:
      <Arguments extends unknown[], Result>(action: (...args: Arguments) => Result) =>
      (...args: Arguments) => {
        if (selectCurrentLoginContext(store.getState()) === LoginType.SSO) return action(...args);
        askForLogin();
        return undefined;
      },
  };
}
