import { useTranslation } from '@/core/i18n';
import { CompanyContext, selectForgotPasswordContext, useAppSelector } from '@/core/store';

/** Whose password is set anew, as the texts name the account. */
export function useResetAccount() {
  const { t } = useTranslation('SSOLoginView');
  const company = useAppSelector(selectForgotPasswordContext);
  return t(company === CompanyContext.SV ? 'Headline.2.SevraBox' : 'Headline.2.Zorvo');
}
