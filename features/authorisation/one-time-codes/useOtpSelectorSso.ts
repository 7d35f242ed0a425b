import { useState } from 'react';

import type { OtpContactType } from '@/core/api';
import { isEmpty } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AuthorizationServiceType, saveSsoContactType, useAppDispatch } from '@/core/store';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';

import { useCodeSending } from './useCodeSending';
import { useSsoCommonErrors } from '../useSsoCommonErrors';

/** The contacts that the operator has on record, and the one that the code is to go to. */
export function useOtpSelectorSso() {
  const { t } = useTranslation('OtpSelectorView');
  const dispatch = useAppDispatch();
  const [{ context }, send] = useOnboardingActor();
  const { phone = '', email = '' } = context.ssoContactDataResponse ?? {};
  const contacts = [
    { type: 'sms', prefix: t('Phone'), value: phone },
    { type: 'email', prefix: t('Email'), value: email },
  ].filter(({ value }) => !isEmpty(value)) as { type: OtpContactType; prefix: string; value: string }[];
  const [selected, select] = useState(contacts[0]?.type ?? 'sms');
  const { sending } = useCodeSending();
  const { onError, showDefaultAlert } = useSsoCommonErrors();
  const isNumber = context.authorizationServiceType === AuthorizationServiceType.MSISDN;

  const { submit, isSubmitting } = useSubmission(sending, {
    onDone: (_answer, chosen) => {
      const contact = contacts.find(({ type }) => type === chosen);
      if (contact) dispatch(saveSsoContactType(contact));
      send('Success');
    },
    onFailed: isNumber ? onError : showDefaultAlert,
  });

  return { contacts, selected, select, onNext: () => submit(selected), isLoading: isSubmitting };
}
