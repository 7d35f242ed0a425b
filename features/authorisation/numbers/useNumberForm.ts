/*
 * Keeps what is typed into the number form and checks it on demand. The mode in the flow's context
 * decides which of two stored secrets is shown, changed and validated. Setters touch one value
 * each, and `check` runs the validators, stores their messages for display and says whether there
 * were none.
 */
import { useState } from 'react';

import {
  cleanUpMsisdn,
  isEmptyObject,
  SSO_VALIDATOR_CODE,
  SSO_VALIDATOR_PHONE,
  validatePassword,
  validatePesel,
  validatePhoneNumber,
} from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  selectContext,
  selectSsoAuthorizationPhoneNumberState,
  SsoAuthorizationType,
  useAppSelector,
} from '@/core/store';
import { useValidator, type FormErrors } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';

/** The number that the flow is about, or the one that the customer comes back with from the code. */
function useFirstNumber() {
  const [{ context, history }] = useOnboardingActor();
  const { msisdn } = useAppSelector(selectContext);
  const sent = useAppSelector(selectSsoAuthorizationPhoneNumberState);
  // On the way back from the code process the number comes from the store, where it was saved on
  // leaving the form. Otherwise the flow's own number goes before the one in the app's context.
  return history?.matches('SSOAuthorizationProcess.OtpProcess')
    ? sent
    : cleanUpMsisdn(context.initialAuthorizationMsisdn ?? msisdn);
}

/** What the customer types to prove a number. The PESEL and the code are kept apart: either may be asked for again. */
export function useNumberForm() {
  const { t } = useTranslation('AuthorizationSSOView');
  const [{ context }] = useOnboardingActor();
  const mode = context.ssoAuthorizationType;
  // Both PESEL modes share one value, so it survives a detour through the code mode.
  const secretName = mode === SsoAuthorizationType.PUK ? 'password' : 'personalId';
  const firstNumber = useFirstNumber();
  // The first number counts on the first render only; later changes of it do not overwrite what
  // was typed.
  const [values, setValues] = useState({ phoneNumber: firstNumber, personalId: '', password: '' });
  const [found, setFound] = useState<{ mode: SsoAuthorizationType; errors: FormErrors }>({
    mode,
    errors: {},
  });
  // Messages belong to the mode they were found in. Setting state while rendering makes React
  // render again at once, before stale messages are shown, and the condition keeps this from
  // looping.
  if (found.mode !== mode) setFound({ mode, errors: {} });
  const secret = values[secretName].trim();
  const { validate } = useValidator([
    {
      errorVar: SSO_VALIDATOR_PHONE,
      validator: () => validatePhoneNumber(values.phoneNumber),
      message: () => t('Error.PhoneNumber'),
    },
    {
      errorVar: SSO_VALIDATOR_CODE,
      validator: () => (secretName === 'password' ? validatePassword(secret) : validatePesel(secret)),
      message: () => t(secretName === 'password' ? 'Error.PUK' : 'Error.Pesel'),
    },
  ]);

  return {
    mode,
    phoneNumber: values.phoneNumber.trim(),
    secret,
    errors: found.errors,
    setPhoneNumber: (phoneNumber: string) => setValues((before) => ({ ...before, phoneNumber })),
    setSecret: (text: string) => setValues((before) => ({ ...before, [secretName]: text })),
    check: () => {
      const errors = validate();
      setFound({ mode, errors });
      return isEmptyObject(errors);
    },
  };
}
