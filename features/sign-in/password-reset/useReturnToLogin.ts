import { saveEmail, saveOtp, useAppDispatch } from '@/core/store';
import { useLoginActor } from '@/shell/machines';

/** Back to the login form, with nothing of this reset left behind. */
export function useReturnToLogin() {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  return () => {
    dispatch(saveEmail({ email: '' }));
    dispatch(saveOtp({ otpCode: '' }));
    send('LoginViaSSO');
  };
}
