/*
 * Reads the current company context from the store and offers a switch between MRN and SV. The
 * switch dispatches the other value and then announces the headline that goes with it, queued
 * behind other speech.
 */
import { useTranslation } from '@/core/i18n';
import {
  CompanyContext,
  selectCurrentCompanyContext,
  selectSsoLoginSubtype,
  switchCurrentCompanyContext,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { announce } from '@/platform/accessibility';

/** Whose account the customer signs in with: the mobile operator's or the pay-TV provider's. */
export function useCompanyContext() {
  const { t } = useTranslation('SSOLoginView');
  const dispatch = useAppDispatch();
  const companyContext = useAppSelector(selectCurrentCompanyContext);
  const subtype = useAppSelector(selectSsoLoginSubtype);
  const isMrnContext = companyContext === CompanyContext.MRN;

  const changeCompanyContext = () => {
    dispatch(switchCurrentCompanyContext(isMrnContext ? CompanyContext.SV : CompanyContext.MRN));
    // isMrnContext was read at render and still holds the value from before the dispatch, so when
    // it is true the headline named here is that of the SV context.
    const account = t(isMrnContext ? 'Headline.2.SevraBox' : 'Headline.2.Zorvo');
    announce(`${t(`SsoLoginSubtype.${subtype}`)},  ${t(`Headline.1.${subtype}`)} ${account}`, {
      queue: true,
    });
  };
  return { companyContext, isMrnContext, changeCompanyContext };
}
