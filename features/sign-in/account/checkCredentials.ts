/*
 * Checks a login and a password before anything is sent and gives a translated message for each
 * faulty field. The two are judged independently, so both can be reported at once; an object
 * without messages means that both passed.
 */
import { t } from '@/core/i18n';
import { isEmpty, validatePhoneNumber } from '@/core/format';
import { SSOLoginSubtype } from '@/core/store';
import { CommonRegexps } from '@/shell/forms';

export interface FieldMessages {
  loginError?: string;
  passwordError?: string;
}

/**
 * Blanks at the ends do not count: "abc1234 " has seven characters left, too few for an individual
 * but enough for a business.
 */
const shortestPassword = { [SSOLoginSubtype.INDIVIDUAL]: 8, [SSOLoginSubtype.BUSINESS]: 4 };

/** What is wrong with the fields, before anything is sent. */
export function checkCredentials(login: string, password: string, subtype: SSOLoginSubtype): FieldMessages {
  const messages: FieldMessages = {};
  if (subtype === SSOLoginSubtype.BUSINESS) {
    // A truthy result counts as a fault here, unlike the e-mail test below, where a match is good.
    if (validatePhoneNumber(login)) messages.loginError = t('SSOLoginErrors:Login.Business.Incorrect');
  } else if (!CommonRegexps.EMAIL_REGEXP.test(login.trim())) {
    messages.loginError = t('SSOLoginErrors:Login.Incorrect');
  }
  if (isEmpty(password)) messages.passwordError = t('SSOLoginErrors:Password.Empty');
  else if (password.trim().length < shortestPassword[subtype]) {
    messages.passwordError = t('SSOLoginErrors:Password.Incorrect');
  }
  return messages;
}
