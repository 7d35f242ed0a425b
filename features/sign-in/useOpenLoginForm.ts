import {
  type CompanyContext,
  SSOLoginSubtype,
  switchCurrentCompanyContext,
  switchSsoLoginSubtype,
  useAppDispatch,
} from '@/core/store';
import { useLoginActor } from '@/shell/machines';

/** Leads to the form of a private person's account with the company, whatever the form was left for. */
export function useOpenLoginForm() {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  return (company: CompanyContext) => {
    dispatch(switchSsoLoginSubtype(SSOLoginSubtype.INDIVIDUAL));
    dispatch(switchCurrentCompanyContext(company));
    send('LoginViaSSO');
  };
}
