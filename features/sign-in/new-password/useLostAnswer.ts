import { useAlert } from '@/shell/alerts';
import { useLoginActor } from '@/shell/machines';

/**
 * For a new password or code whose answer was lost. It may hold already: whoever is told that it does not would lock the
 * account with the old one.
 */
export function useLostAnswer() {
  const [, send] = useLoginActor();
  const { showAlert } = useAlert();
  return () => {
    send('ToLoginForm');
    showAlert('new_secret_unknown');
  };
}
